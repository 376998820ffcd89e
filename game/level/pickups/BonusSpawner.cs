public class WeightedBonus
{
    public BundleReference bonus;
    public int weight;
}

/// Puts out one bonus at a time, picked at random by weight. Some time after it was taken, the next one follows.
public class BonusSpawner : Behaviour, IPreloads
{
    const float FirstWait = 10;                 // seconds after the heroes have come
    const int Never = 0, Seldom = 1, Often = 3; // values of `BonusAppearanceRatio`

    public int bonusRespawnTimeMin, bonusRespawnTimeMax;        // seconds
    public SceneObject spawnEffect;                             // marks the bonus while it lies there
    [Needed] public Transform[] spawnPositions = [];
    [Needed] public WeightedBonus[] bonusList = [];

    int totalWeight;

    public SceneObject spawnedBonus { get; private set; }
    public float finalBonusRespawnTimeMin { get; private set; }
    public float finalBonusRespawnTimeMax { get; private set; }

    static int AppearanceRate => GlobalGameplayManager.singleton.GetCurrentModeData().BonusAppearanceRatio;

    public IEnumerator<Wait> Preload()
    {
        foreach (var each in bonusList)
            if (each.bonus is { IsValid: true }) yield return Wait.For(each.bonus.Load());
    }

    public override void OnStart()
    {
        totalWeight = bonusList.Sum(static each => each.weight);
        ComputeFinalBonusRespawnTime();
        if (AppearanceRate != Never) Run(KeepSpawning());
    }

    public void ComputeFinalBonusRespawnTime()
    {
        var tuning = GlobalGameParam.singleton;
        float factor = AppearanceRate switch { Never => 0, Seldom => tuning.lowBonusRateRatio, Often => tuning.highBonusRateRatio, _ => 1 };
        (finalBonusRespawnTimeMin, finalBonusRespawnTimeMax) = (bonusRespawnTimeMin * factor, bonusRespawnTimeMax * factor);
    }

    IEnumerator<Wait> KeepSpawning()
    {
        while (!PlayerNetSpawner.MyInstance.Is(out var roster) || !roster.firstPlayersAlreadySpawned) yield return Wait.NextFrame;
        yield return Wait.Seconds(FirstWait);
        while (true)
        {
            while (spawnedBonus != null && spawnedBonus.Active) yield return Wait.NextFrame;
            if (spawnEffect != null) spawnEffect.Active = false;
            yield return Wait.Seconds(Dice.Shared.Float(finalBonusRespawnTimeMin, finalBonusRespawnTimeMax));
            Spawn();
        }
    }

    void Spawn()
    {
        var template = GetRandomBonus();
        var place = spawnPositions[Dice.Shared.Int(0, spawnPositions.Length)].Position;
        spawnedBonus = template != null ? PrefabPool.Instantiate(template, place, Quaternion.Identity) : null;
        if (spawnedBonus == null) return;
        BonusManager.AddBonus(spawnedBonus);
        if (spawnEffect != null) (spawnEffect.Transform.Position, spawnEffect.Active) = (place, true);
    }

    /// Returns a template picked at random by weight, or null if the weights allow none.
    public SceneObject GetRandomBonus()
    {
        int remaining = totalWeight > 0 ? Dice.Shared.Int(0, totalWeight) : 0;
        foreach (var candidate in bonusList)
            if ((remaining -= candidate.weight) < 0) return candidate.bonus.Prefab;
        TavikDebug.DebugLogError("Something is wrong with the bonuses weight values: value remaining" + remaining);
        return null;
    }
}
