/// The lights that fall from a beaten enemy: how many, and for whom.
public record LumeDrop(EnemyGroundDead.LumeSpawnType Type, float Chance, int MinLumes, int MaxLumes, int CheckpointValue, float PowerLumeChance)
{
    public bool DropsOnlyPower { get; init; }                   // no hearts

    const float ViewScale = 1.5f;                               // lights drop only within this many times the size of the view

    public void DropFrom(CustomBehavior beaten, SceneObject killer)
    {
        var place = beaten.Transform.Position;
        if (PlayerCamera.singleton == null || !PlayerCamera.IsInCameraScaled(place, ViewScale) || !Dice.Shared.Chance(Chance)) return;
        var hero = killer != null ? killer.Get<Custom2DController>() : null;
        for (int left = Dice.Shared.Int(MinLumes, MaxLumes + 1); left > 0; left--) DropOne(place, hero);
    }

    void DropOne(Vector3 place, Custom2DController hero)
    {
        var effects = GlobalFxReferences.Current;
        if (Type == EnemyGroundDead.LumeSpawnType.Checkpoint) CheckPointLumeOnEnable.DropOil(place, CheckpointValue);
        else if (hero == null) return;
        else if (Dice.Shared.Chance(PowerLumeChance))
        {
            if (HasPower(hero) && !PlayerNetSpawner.AreHeroesInChildForm) FxSpawner.SpawnFx(effects.lumePowerup, place, null);
        }
        else if (!DropsOnlyPower && hero.GetPlayerPrefabType() == PlayerPrefabType.Pellwin && hero.CheckSkillUnlocked(SkillType.regeneration)) FxSpawner.SpawnFx(effects.lumeLife, place, null);
    }

    static bool HasPower(Custom2DController hero) => hero.GetPlayerPrefabType() switch
    {
        PlayerPrefabType.Rasko => hero.CheckSkillUnlocked(SkillType.powerUpRasko),
        PlayerPrefabType.Yestin => hero.CheckSkillUnlocked(SkillType.powerUpYestin),
        PlayerPrefabType.Borrak => hero.CheckSkillUnlocked(SkillType.powerUpBorrak),
        PlayerPrefabType.Pellwin => hero.CheckSkillUnlocked(SkillType.powerUpPellwin),
        _ => false,
    };
}
