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
        for (int i = 0; i < 3; i++)
        {
            param.ToggleSwitchResolution();
            seen.Add(Screen.RenderScale * 1080);
        }
        Assert.Equal([720, 1080, 900], seen);
        param.ToggleSwitchQuality();
        Assert.Equal(("half", 2), (param.QualityToText(), Screen.Quality));
        param.switchQuality = 3;
        param.ToggleSwitchQuality();
        Assert.Equal(("quarter", 3), (param.QualityToText(), Screen.Quality));
    }
}
