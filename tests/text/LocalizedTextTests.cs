public class LocalizedTextTests : GameTest
{
    [Fact]
    public void ATextFollowsThePlayersLanguageAndAnUnknownTermSaysItself()
    {
        var text = new SceneObject().Add<Text>();
        var label = text.Object.Add<LocalizedText>();
        label.Term = "Loading/Lanterns";
        Assert.Equal("Lanterns show the way home.", text.text);
        Languages.Current = "Japanese";
        Assert.Equal("ランタンが帰り道を教えてくれる。", text.text);
        Languages.Current = "Gardenish";
        Assert.Equal("Japanese", Languages.Current);
        label.Term = "No such term";
        Assert.Equal("No such term", text.text);
    }
}
