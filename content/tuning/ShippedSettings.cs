/*
 * Packs the default settings as XML text under the name `Settings`, and next to it a
 * `GlobalSettingsInfo` as it comes from its constructor.
 */
namespace Brondelix.Content;

/// The settings that come with the game. Another build, such as a demo, may come with other settings.
public sealed class ShippedSettings : ContentPart
{
    /// <summary>
    /// The indentation of the closing quotes is cut from each line, so the text starts directly
    /// with `&lt;Settings&gt;`. A line indented less than those quotes wouldn't compile.
    /// </summary>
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
