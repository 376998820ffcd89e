/// An enemy that another one sees.
public struct VisibleObjectAndEnemyFight
{
    public SceneObject enemy;
    public EnemyFight enemyFight;
}
