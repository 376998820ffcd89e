/// Foes sleep in this boss's pillows, and tumble out where one bursts. A pillow that is struck back makes him sneeze, and he forgets what he was about to do.
public class PillowFight : Behaviour, IPreloads
{
    [CreatureName] public string sleeper = "fry";
    public int sleeperCount = 3;
    public float refillTime = 12;                               // seconds until the next pillow is full again
    [RaskoToTavikLib.StateName] public string sneezeState;

    SceneObject template;
    float refilledAt;                                           // game time

    public IEnumerator<Wait> Preload() => ScriptActions.ScriptBundles.Preload([new() { bundleName = sleeper, bundleType = AssetBundleCustomManager.AssetBundleType.Enemy }]);

    public override void OnEnabled() => refilledAt = 0;

    public void ReleaseSleepers(Vector3 place)
    {
        if (Clock.Now < refilledAt) return;
        refilledAt = Clock.Now + refillTime;
        if (template == null) template = AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, sleeper);
        for (int i = 0; i < sleeperCount; i++)
            EnemiesManager.SpawnEnemy(template, place + new Vector3(2 * i - sleeperCount + 1, 1, 0), skipSpawningState: true);
    }

    public void Sneeze() => Get<AI2DController>().stateMachine.TransitionTo(sneezeState);
}
