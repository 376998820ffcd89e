// later: spawning.
public class EnemySpawnerActivable : Behaviour
{
    public class EnemiesModifiers;
}
