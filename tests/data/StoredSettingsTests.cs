public class StoredSettingsTests : GameTest
{
    // Starts the game again, in the same folder.
    static void Restart()
    {
        var folder = Folders.Data;
        App.Reset();
        Folders.Data = folder;
    }

    [Fact]
    public void SettingsAreKeptOnceTheyAreWritten()
    {
        Assert.False(StoredSettings.Has("volume"));
        StoredSettings.Set("volume", 7);
        StoredSettings.Set("name", "Ann {0} \"é\"");
        StoredSettings.Save();
        StoredSettings.Set("volume", 8);
        Restart();
        Assert.Equal((7, "Ann {0} \"é\"", 3), (StoredSettings.GetNumber("volume"), StoredSettings.GetText("name"), StoredSettings.GetNumber("speed", 3)));
        StoredSettings.Remove("volume");
        App.Quit();
        Restart();
        Assert.False(StoredSettings.Has("volume"));
        Assert.True(StoredSettings.Has("name"));
    }

    [Theory]
    [InlineData("\"odd\":[]")]
    [InlineData("\"odd\":\"\\ud800\"")]
    [InlineData("\"\\ud800\":1")]
    public void ABadEntryLeavesTheOthersAlone(string odd)
    {
        File.WriteAllText(Path.Combine(Folders.Data, "settings.json"), $"{{{odd},\"volume\":7}}");
        Assert.Equal(7, StoredSettings.GetNumber("volume"));
    }

    [Fact]
    public void DamagedSettingsAreReset()
    {
        File.WriteAllText(Path.Combine(Folders.Data, "settings.json"), "{\"volume\":");
        Assert.Equal(5, StoredSettings.GetNumber("volume", 5));
        StoredSettings.Set("volume", 6);
        StoredSettings.Save();
        Restart();
        Assert.Equal(6, StoredSettings.GetNumber("volume"));
    }
}
