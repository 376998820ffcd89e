using static AssetBundleCustomManager;

namespace ScriptActions;

/// A wave: enemies come out in one place and run toward another. Each number of players may have a list of its own.
public class SpawnEnemies : SpawnObjects
{
    /// Values that a level's script gives to one component of the enemies it spawns.
    public class EnemyModifiers
    {
        public string component;                                // name of the component's type
        public string[] propertyNames = [];
        public ScriptVariable[] propertyValues = [];            // one for each name

        public EnemyModifiers() { }

        public EnemyModifiers(EnemyModifiers source) => (component, propertyNames, propertyValues) = (source.component, [.. source.propertyNames], [.. source.propertyValues]);
    }

    public MinMaxRange spawningSpeed = new();                   // units a second
    public float minimumDistance;                               // units that each enemy runs at least
    public ScriptVariable<SceneObject> spawnTarget = new();
    public bool spawnWithoutColliders, skipSpawningState, spawnFx;
    public ScriptVariable<SceneObject> modifiedComponent = new();       // stored, but never read
    public EnemyModifiers modifiers = new();
    public ToSpawn[] twoPlayers = [], threePlayers = [], fourPlayers = [];
    public int managedPlayers = 1;                              // the highest number of players with a list of its own
    public EnemiesPropertiesPreset preset;

    int playerCount;                                            // when the state was first entered

    protected override ToSpawn[] EntriesToSpawn => playerCount switch { 2 => twoPlayers, 3 => threePlayers, 4 => fourPlayers, _ => toSpawn };
    public override IEnumerable<ToSpawn> AllEntries => [.. toSpawn, .. twoPlayers, .. threePlayers, .. fourPlayers];
    protected override AssetBundleType TypeOf(ToSpawn entry) => AssetBundleType.Enemy;

    public override IEnumerable<Mistake> SetupMistakes()
    {
        foreach (var each in base.SetupMistakes()) yield return each;
        ToSpawn[][] lists = [toSpawn, twoPlayers, threePlayers, fourPlayers];
        for (int players = 2; players <= managedPlayers; players++)
            if (lists[players - 1].Length == 0) yield return new(nameof(managedPlayers), $"is {managedPlayers}, but there are no foes for {players} players: fill that list too");
    }

    public override bool SpawnLavaMonster() => Array.Exists(toSpawn, static entry => entry.prefab.value != null && entry.prefab.value.GetBelow<LavaMonsterBehavior>(true) != null);

    public override void OnEnter()
    {
        base.OnEnter();
        if (playerCount == 0) playerCount = int.Min(PlayerNetSpawner.GetHardWarePlayerCount(), managedPlayers);
    }

    public override SceneObject GetInstance(SceneObject template, Vector3 position)
    {
        try
        {
            var goal = ObjectOf(spawnTarget).Transform.Position;
            var place = EnemiesManager.PlaceToRunTo(position, goal, minimumDistance);
            var enemy = EnemiesManager.SpawnEnemy(template, position, spawningSpeed.GetRandomValue(), place, spawnWithoutColliders, null, modifiers, skipSpawningState, preset);
            if (enemy == null || !enemy.GetBelow<Custom2DController>().Is(out var character)) return enemy;
            if (goal.X < position.X) character.FlipCharacter(false);
            if (spawnFx) FxSpawner.SpawnFx(GlobalFxReferences.Current.spawnEnemy, character, null);
            return enemy;
        }
        catch (Exception error)
        {
            TavikDebug.DebugLogException(error, Object);
            return null;
        }
    }
}
