/// <summary>
/// Checks the shared game settings: the hit sound chosen for a hero, the cycling of the resolution
/// and quality switches, and the loading of the settings lists. The first class works on the one
/// GlobalGameParam.singleton. The second builds a content pack, empties two static slots of
/// GlobalParam and has LoadAll fill them, then calls it again to compare instances.
/// </summary>
public class GlobalParamTests : GameTest
{
    [Fact]
    public void Sounds_of_hits_belong_to_one_hero()
    {
        var param = GlobalGameParam.singleton;
        Assert.Equal("HitBy_PC_RK_Heavy", param.GetHitSoundEventDependingOnPlayerType(PlayerPrefabType.Rasko, true));
        Assert.Equal("HitBy_PC_PW", param.GetHitSoundEventDependingOnPlayerType(PlayerPrefabType.Pellwin, false));
        Assert.Equal("", param.GetHitSoundEventDependingOnPlayerType((PlayerPrefabType)3, false));
    }

    [Fact]
    public void Display_switches_go_round()
    {
        var param = GlobalGameParam.singleton;
        var seen = new List<float>();
        // Three steps make a full round. The scale is relative to 1080 lines, so 720 stands for a
        // RenderScale of about 0.67 and 900 for about 0.83.
        for (int i = 0; i < 3; i++)
        {
            param.ToggleSwitchResolution();
            seen.Add(Screen.RenderScale * 1080);
        }
        Assert.Equal([720, 1080, 900], seen);
        param.ToggleSwitchQuality();
        Assert.Equal(("half", 2), (param.QualityToText(), Screen.TextureReductionLevel));
        // The switch is set by hand so that the next toggle starts from a known state.
        param.switchQuality = 3;
        param.ToggleSwitchQuality();
        Assert.Equal(("quarter", 3), (param.QualityToText(), Screen.TextureReductionLevel));
    }
}

public class GlobalParamLoadingTests : ContentTest
{
    [Fact]
    public void Every_list_is_there_and_loaded_once()
    {
        Build(pack =>
        {
            new Brondelix.Content.GameTuning().Add(pack);
            new Brondelix.Content.EmptyErrorLog().Add(pack);
            new Brondelix.Content.TouchStickTuning().Add(pack);
            new Brondelix.Content.Hints().Add(pack);
            new Brondelix.Content.Dialogs().Add(pack);
            new Brondelix.Content.AdviceWhenStuck().Add(pack);
            new Brondelix.Content.UnderworldSoul().Add(pack);
            new Brondelix.Content.Soul().Add(pack);
            new Brondelix.Content.CharacterEffects().Add(pack);
            new Brondelix.Content.CharacterLooks().Add(pack);
            new Brondelix.Content.ShippedSettings().Add(pack);
            new Brondelix.Content.Levels().Add(pack);
            new Brondelix.Content.PickupCatalogue().Add(pack);
            new Brondelix.Content.Skills().Add(pack);
            new Brondelix.Content.AchievementCatalogue().Add(pack);
            new Brondelix.Content.Shop().Add(pack);
            new Brondelix.Content.CheckPoints().Add(pack);
            new Brondelix.Content.PlaybillWall().Add(pack);
        });
        // Both slots must be empty here: a second LoadAll keeps what is there, so leftovers would
        // hide whether the pack was read.
        GlobalParam.GlobalGameParam = null;
        GlobalParam.GlobalEditorParam = null;
        GlobalParam.LoadAll();
        Assert.Equal("HitBy_PC_YS", GlobalGameParam.singleton.ys_HitSoundEvent);
        // Reflection covers slots added later too. UnlockableList is exempt from being an
        // EngineObject, and the slot's name is the failure message.
        foreach (var slot in typeof(GlobalParam).GetProperties())
            Assert.True(slot.GetValue(null) is EngineObject || slot.Name == nameof(GlobalParam.UnlockableList), slot.Name);
        var first = GlobalParam.GlobalGameParam;
        GlobalParam.LoadAll();
        Assert.Same(first, GlobalParam.GlobalGameParam);
    }
}
