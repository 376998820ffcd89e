using System.Xml;
using Tavik.Visual;

public class SettingsTests : ContentTest
{
    readonly GlobalSettingsInfo settings = new();

    public SettingsTests()
    {
        GlobalParam.GlobalSettingsInfo = settings;
        GlobalParam.LevelDescriptorList = new() { levels = { new("Clearing", new() { Name = "first" }), new("Clearing", new() { Name = "second" }), new("Orchard", new()) } };
    }

    static XmlDocument Document(string sections)
    {
        var document = new XmlDocument();
        document.LoadXml($"<Settings>{sections}</Settings>");
        return document;
    }

    [Theory]
    [InlineData("<GodModeEnabled>True</GodModeEnabled>", "godModeEnabled", false)]
    [InlineData("<OnlineEnabled>true</OnlineEnabled>", "onlineEnabled", true)]
    [InlineData("<AnalyticsEnabled>false</AnalyticsEnabled>", "analyticsEnabled", true)]
    [InlineData("<FpsCap>Cap30</FpsCap>", "fpsCap", FpsCap.Cap30)]
    [InlineData("<FpsCap>cap30</FpsCap>", "fpsCap", FpsCap.None)]
    [InlineData("<GraphToggle>BlurOnly</GraphToggle>", "artQualitySetting", ArtSettingManager.eQualitySetting.BlurOnly)]
    [InlineData("<GraphToggle>EverythingButNotBloom</GraphToggle>", "artQualitySetting", ArtSettingManager.eQualitySetting.Full)]
    [InlineData("<Loading>Synchronous</Loading>", "parallelLoading", LoadingType.Synchronous)]
    [InlineData("<SkipLoadEnnemies>true</SkipLoadEnnemies>", "skipLoadEnnemies", true)]
    [InlineData("<Quality>EightRes</Quality>", "textureQuality", TextureQuality.EightRes)]
    [InlineData("<Quality>halfres</Quality>", "textureQuality", TextureQuality.FullRes)]
    [InlineData("<Language>Japanese</Language>", "startLanguage", "Japanese")]
    public void Text_becomes_settings(string element, string field, object expected)
    {
        SettingsLoader.LoadMiscSettings(Document($"<Misc>{element}</Misc>"));
        Assert.Equal(expected, typeof(GlobalSettingsInfo).GetField(field)!.GetValue(settings));
    }

    [Fact]
    public void A_demo_begins_where_the_text_says()
    {
        SettingsLoader.LoadDemoSettings(Document("""
            <Demo><StartLevel>Lost</StartLevel><Enabled>true</Enabled><StartLevel>Clearing</StartLevel><StartLevel DisplayName="Names/Orchard">Orchard</StartLevel></Demo>
            """));
        Assert.True(settings.demoMode);
        Assert.Equal([("Clearing", "Clearing", false), ("Names/Orchard", "Orchard", true)], settings.demoFirstLevel.Select(level => (level.displayName, level.levelToLoad, level.useTerm)));
    }

    [Fact]
    public void A_level_can_be_followed_by_another_one()
    {
        SettingsLoader.LoadLevelSettings(Document("""
            <Levels><SceneOverride Other="x"/><SceneOverride Name="Nowhere"><NextLevel>Orchard</NextLevel></SceneOverride>
            <SceneOverride Name="Orchard"/><SceneOverride Name="Clearing"><NextLevel>MainMenu</NextLevel></SceneOverride></Levels>
            """));
        Assert.Equal([(true, "MainMenu"), (false, ""), (false, "")], GlobalParam.LevelDescriptorList.levels.Select(level => (level.descriptor.overrideNextLevel, level.descriptor.forcedNextLevel)));
    }

    [Fact]
    public void Volumes_go_to_the_mixer()
    {
        Brondelix.Content.Managers.WithMixer(new("Managers"));
        SettingsLoader.LoadSoundSettings(Document("<Sound><Music>-12.5</Music><SFX>loud</SFX></Sound>"));
        Assert.Equal((-12.5f, 0), (Audio.Mixer.Get("Music"), Audio.Mixer.Get("SFX")));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("<Settings><Misc>")]
    public void Without_readable_settings_the_game_uses_its_own(string text)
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
            new Brondelix.Content.Skills().Add(pack);
            new Brondelix.Content.Shop().Add(pack);
            new Brondelix.Content.PlaybillWall().Add(pack);
            pack.AddResource("GlobalSettingsInfo", new GlobalSettingsInfo { fpsCap = FpsCap.Cap30, startLanguage = "Korean" });
            if (text is not null) pack.Text("Settings", text);
        });
        GlobalParam.GlobalSettingsInfo = null;
        GlobalParam.PreLoadingDataPerMap = new();
        GlobalParam.LevelDescriptorList = new();
        SettingsLoader.LoadAndApply();
        Assert.Equal((30, true, "Korean"), (Screen.FrameCap, Screen.VSync, Languages.Current));
    }
}
