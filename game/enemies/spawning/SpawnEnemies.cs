// later: the action itself, and what its modifiers hold.
public class SpawnEnemies
{
    public class EnemyModifiers;
}
