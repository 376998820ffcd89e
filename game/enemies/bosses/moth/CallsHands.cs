/// Somebody comes and works for him. His clips call it.
public class CallsHands : Behaviour, IReadsAhead
{
    [CreatureName] public string[] hands = [];                  // who comes, one after the other
    public int together = 2;
    public int most = 1;                                        // at the same time, and one more for each player
    public float aside = 22;                                    // units to each side of the middle from which they come
    public Transform stage;                                     // its middle
    public Activable lighting;                                  // they do that too
    public float lightFrom = 0.667f;                            // once he has no more than that share of his life left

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
        int there = manager.GetAllEnemies(false).Count - 1;     // without him
        for (int i = 0; i < number && there + i < most + PlayerNetSpawner.PlayedHeroes.Count; i++)
        {
            var template = AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, hands[i % hands.Length]);
            EnemiesManager.SpawnEnemy(template, stage.Position + new Vector3(i % 2 == 0 ? -aside : aside, 0.5f, 0), skipSpawningState: true);
        }
    }
}
