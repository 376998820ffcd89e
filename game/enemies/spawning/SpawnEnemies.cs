// later: the action itself.
public class SpawnEnemies
{
    /// Values that a level's script gives to one component of the enemies it spawns.
    public class EnemyModifiers
    {
        public string component;                                // the name of its type
        public string[] propertyNames = [];
        public ScriptVariable[] propertyValues = [];            // one for each name

        public EnemyModifiers() { }

        public EnemyModifiers(EnemyModifiers source) => (component, propertyNames, propertyValues) = (source.component, [.. source.propertyNames], [.. source.propertyValues]);
    }
}
