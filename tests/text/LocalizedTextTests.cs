public class LocalizedTextTests : ContentTest
{
    [Fact]
    public void AScreenCanBeBuiltBeforeItsTexts()
    {
        Text text = null;
        Build(_ => (text = new SceneObject().Add<Text>()).Object.Add<LocalizedText>().Term = "Loading/Lanterns");
        Assert.Equal("", text.text);
    }

    [Fact]
    public void ATextFollowsThePlayersLanguageAndAnUnknownTermIsShownAsItIs()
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

    [Fact]
    public void NamedValuesStayWhenTheLanguageChanges()
    {
        var text = new SceneObject().Add<Text>();
        var label = text.Object.Add<LocalizedText>();
        label.Term = "Gallery/QuestionDesc";
        label.SetValue("COINS_COUNT", "87");
        Languages.Current = "French";
        Assert.StartsWith("Vos 87 pièces", text.text);
        Assert.Equal("2 of 5", Languages.Format("{0} of {1}", 2, 5));
        Assert.Equal("{0} of {1}", Languages.Format("{0} of {1}", 2));
    }

    [Theory]
    [InlineData("Languages/French", true, "French")]
    [InlineData("French (Canada)", true, "French")]
    [InlineData("French (Canada)", false, null)]
    [InlineData("Chinese (Traditional)", true, "Chinese (Traditional)")]
    [InlineData("Chinese", true, "Chinese (Simplified)")]
    [InlineData(" ", true, null)]
    public void ALanguageIsFoundByItsTermAndWithoutItsRegion(string name, bool mayDropRegion, string known) =>
        Assert.Equal(known, Languages.Find(name, mayDropRegion));
}
