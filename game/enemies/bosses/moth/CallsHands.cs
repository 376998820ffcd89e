/// Calls stagehands who work for the boss. His clips call this.
public class CallsHands : Behaviour, IReadsAhead
{
    [CreatureName] public string[] hands = [];                  // who comes, in this order
    public int together = 2;
    public int most = 1;                                        // at the same time, plus one for each player
    public float aside = 22;                                    // units to each side of the middle from which they come
    public Transform stage;                                     // the middle of the stage
    public Activable lighting;                                  // switched on when they come
    public float lightFrom = 0.667f;                            // but only when he has no more than this share of his life left

    public IEnumerator<Wait> ReadAhead() =>
        ScriptActions.ScriptBundles.ReadAhead([.. hands.Distinct().Select(static name => new BundleReference { bundleName = name, bundleType = AssetBundleCustomManager.AssetBundleType.Enemy })]);

    public void CallHands()
    {
        Call(together);
        if (GetAbove<HealthManager>().Is(out var health) && health.CurrentLifeRatio <= lightFrom) Activable.Set(lighting, true);
    }

    public void Call(int number)
    {
        if (!EnemiesManager.singleton.Is(out var manager) || stage == null) return;
        int there = manager.GetAllEnemies(false).Count - 1;     // without the boss
        for (int i = 0; i < number && there + i < most + PlayerNetSpawner.PlayedHeroes.Count; i++)
        {
            var template = AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, hands[i % hands.Length]);
            EnemiesManager.SpawnEnemy(template, stage.Position + new Vector3(i % 2 == 0 ? -aside : aside, 0.5f, 0), skipSpawningState: true);
        }
    }
}
