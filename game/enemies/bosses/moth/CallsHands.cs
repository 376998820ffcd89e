/// Brings stagehands who work for the boss onto the stage. The boss's clips call `CallHands`.
public class CallsHands : Behaviour, IPreloads
{
    [CreatureName] public string[] stagehands = [];             // who comes, in this order
    public int handsPerCall = 2;
    public int maxHands = 1;                                    // at the same time, plus one for each player
    public float entryDistance = 22;                            // units from the middle of the stage to the places on both sides where stagehands appear
    public Transform stage;                                     // the middle of the stage
    public Activable lighting;                                  // switched on when the stagehands come
    public float lightingLifeRatio = 0.667f;                    // the lighting needs the boss to have no more than this share of his life left

    public IEnumerator<Wait> Preload() =>
        ScriptActions.ScriptBundles.Preload([.. stagehands.Distinct().Select(static name => new BundleReference { bundleName = name, bundleType = AssetBundleCustomManager.AssetBundleType.Enemy })]);

    public void CallHands()
    {
        SpawnHands(handsPerCall);
        if (GetAbove<HealthManager>().Is(out var health) && health.CurrentLifeRatio <= lightingLifeRatio) Activable.Set(lighting, true);
    }

    public void SpawnHands(int number)
    {
        if (!EnemiesManager.singleton.Is(out var manager) || stage == null) return;
        int there = manager.GetAllEnemies(false).Count - 1;     // without the boss
        for (int i = 0; i < number && there + i < maxHands + PlayerNetSpawner.PlayedHeroes.Count; i++)
        {
            var template = AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, stagehands[i % stagehands.Length]);
            EnemiesManager.SpawnEnemy(template, stage.Position + new Vector3(i % 2 == 0 ? -entryDistance : entryDistance, 0.5f, 0), skipSpawningState: true);
        }
    }
}
