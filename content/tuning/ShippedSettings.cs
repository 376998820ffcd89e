namespace Brondelix.Content;

/// The settings with which the game is shipped. Each copy of the game may come with settings of its own.
public sealed class ShippedSettings : ContentPart
{
    const string Text = """
        <Settings>
          <Demo>
            <Enabled>false</Enabled>
            <StartLevel DisplayName="World And Level Names/Lantern Orchard">Orchard</StartLevel>
          </Demo>
          <Misc>
            <GodModeEnabled>true</GodModeEnabled>
            <OnlineEnabled>false</OnlineEnabled>
            <AnalyticsEnabled>true</AnalyticsEnabled>
            <FpsCap>Cap60</FpsCap>
            <GraphToggle>Full</GraphToggle>
            <Loading>Asynchronous</Loading>
            <Quality>FullRes</Quality>
          </Misc>
          <Sound>
            <Music>0</Music>
            <SFX>0</SFX>
          </Sound>
        </Settings>
        """;

    public override void Add(Pack pack)
    {
        pack.Text("Settings", Text);
        pack.AddResource(GlobalParam.GLOBAL_SETTINGS_INFO_NAME, new GlobalSettingsInfo());
    }
}
