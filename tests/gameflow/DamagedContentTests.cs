using Tavik.Helpers;

/// Damaged content gives players one clear line. After a damaged level, they can go on at the title.
/// If the title or shared content is damaged, the game ends.
public class DamagedContentTests : FlowTest
{
    static string FileOf(string scene) => Path.Combine(Bundle.Root, "allscenes", scene.ToLowerInvariant());

    static void CopyContent()
    {
        var from = Bundle.Root;
        (Folders.Content, Bundle.CachesReads) = (Path.Combine(Folders.Data, "content"), false);
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var to = Path.Combine(Bundle.Root, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(to)!);
            File.Copy(file, to);
        }
    }

    static void Change(string scene, Func<byte[], byte[]> how) => File.WriteAllBytes(FileOf(scene), how(File.ReadAllBytes(FileOf(scene))));

    [Theory]
    [InlineData("missing", "is missing")]
    [InlineData("short", "was cut short")]
    [InlineData("damaged", "is damaged")]
    [InlineData("old", "was built before KeepWidth changed")]
    public void An_unreadable_level_leads_back_to_the_title(string fault, string line)
    {
        CopyContent();
        if (fault == "missing") File.Delete(FileOf("Clearing"));
        if (fault == "short") Change("Clearing", bytes => bytes[..(bytes.Length / 2)]);
        if (fault == "damaged") Change("Clearing", bytes => { bytes[^100]++; return bytes; });
        if (fault == "old") Change("Clearing", bytes => OldBundle.From(bytes, "KeepWidth"));
        Boot();
        Heard.Clear();
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive(Title);
        Assert.Contains(line, Assert.Single(Errors));
        Assert.Single(Heard, CustomMessage.SceneLoaded);
        Errors.Clear();
        Assert.True(GameLoop.RunUntil(OnlineWindowUI.IsWindowActive, 3));
        Assert.Equal(Languages.Translate(ScenesLoader.DamagedTerm), OnlineWindowUI.singleton.text.text);
        Press(KeyCode.Backspace);
        Assert.True(GameLoop.RunUntil(() => !OnlineWindowUI.IsWindowActive(), 2));

        CustomSceneManager.StartLoadingScene("Orchard", true);
        Arrive("Orchard");
    }

    [Fact]
    public void A_level_with_an_invisible_hero_leads_back_to_the_title()
    {
        CopyContent();
        Boot();
        CustomSceneManager.StartLoadingScene("Clearing", true);
        Arrive("Clearing");
        new SceneObject("Latecomer").Add<MeshRenderer>().Object.Add<CustomAnimator>().skeletonDataAssetName = "Nobody";
        Arrive(Title);
        Assert.Equal(2, Errors.Count);
        Assert.All(Errors, line => Assert.Contains("nobody_animdata", line));
        Errors.Clear();
    }

    [Fact]
    public void An_unknown_level_leads_back_to_the_title()
    {
        Boot();
        CustomSceneManager.StartLoadingScene("Nowhere", true);
        Arrive(Title);
        Assert.Contains("Nowhere", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void Without_a_title_the_game_says_so_and_ends()
    {
        CopyContent();
        File.Delete(FileOf(Title));
        GlobalParam.GlobalGameParam = null;
        Scenes.Load("SceneLoader");
        Assert.True(GameLoop.RunUntil(() => App.IsQuitting, 10));
        Assert.Contains("title", App.ExitMessage);
        Errors.Clear();
    }

    [Theory]
    [InlineData("resources/globalgameparam", "SceneLoader")]
    [InlineData("resources/globalsettingsinfo", "Boot", true)]
    [InlineData("allscenes/sceneloader", "Boot")]
    public void Without_shared_content_the_game_says_so_and_ends(string file, string first, bool isMissing = false)
    {
        CopyContent();
        File.WriteAllBytes(Path.Combine(Bundle.Root, file), [1, 2, 3]);
        if (isMissing) File.Delete(Path.Combine(Bundle.Root, file));
        GlobalParam.GlobalGameParam = null;
        Scenes.Load(first);
        Assert.True(GameLoop.RunUntil(() => App.IsQuitting));
        Assert.Contains(file, App.ExitMessage);
    }
}
