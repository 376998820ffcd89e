using Brondelix.Content;
using static Thumbs;

// Tests that the HUD shows things in the right place, and doesn't hide the heroes.
public partial class OrchardTests
{
    static Rect OnScreen(CanvasRect box) => Rect.Between(box.WorldBounds.Min.Flat(), box.WorldBounds.Max.Flat());

    static void NoticesAreClearOfEachOtherAndOf(Custom2DController hero, int count)
    {
        Rect[] boxes = [.. Scenes.FindAll<Notice>().Where(notice => notice.IsShown).Select(notice => OnScreen(notice.paper.area))];
        Assert.Equal(count, boxes.Length);
        var body = Rect.Between(Seen(hero.GetPosition() - new Vector3(1.5f, 0, 0)), Seen(hero.GetPosition() + new Vector3(1.5f, HeroHeight, 0)));
        foreach (var (i, box) in boxes.Index())
        {
            Assert.DoesNotContain(boxes[..i], box.Overlaps);
            Assert.False(box.Overlaps(body), $"{box} hides {body}");
        }

        static Vector2 Seen(Vector3 point) => Camera.Main.WorldToScreen(point).Flat();
    }

    [Theory, InlineData(67), InlineData(250), InlineData(300), InlineData(708), InlineData(745), InlineData(850)]
    public void NoticesShownTogetherCoverNeitherEachOtherNorTheHero(float at)
    {
        var hero = Begin(at)[0].Hero;
        foreach (var foe in Scenes.FindAll<AI2DController>()) foe.Object.Active = false;
        GameLoop.RunFor(2);
        var hud = PlayerUI.Current;
        hud.EndOfDialog();
        hud.ApplyHint(Hints.Web, 0);
        hud.DisplayKeyUnlock();
        ToastManager.Toast("A deed!");
        GameLoop.RunFor(0.5);
        NoticesAreClearOfEachOtherAndOf(hero, 3);
        DialogManager.singleton.StartDialog(["Soup1"], true, 0, null, false, null);
        GameLoop.RunFor(1);
        NoticesAreClearOfEachOtherAndOf(hero, 3);                   // the hint waits until the dialog is over
    }

    [Fact]
    public void AuntQuincesWordsMoveUpWhenTheHeroIsInTheValley()
    {
        var bot = Begin(at: 300)[0];
        GameLoop.RunFor(2);
        var dialog = PlayerUI.Current.storyText.Get<CanvasRect>();
        Assert.True(OnScreen(dialog).Top < Screen.Size.Y / 3);
        Play(bot, 9, [Bot.Hold(Buttons.Left, 260)]);
        Assert.True(PlayerUI.Current.DialogActive && OnScreen(dialog).Bottom > Screen.Size.Y / 2);
    }

    [Theory, InlineData(1, 0.25f, 0.38f), InlineData(4, 0.72f, 0.76f)]
    public void OnlyPlayedHeroesHaveWidePanels(int players, float least, float most)
    {
        Begin(players: players);
        GameLoop.RunFor(2);
        var lanterns = Scenes.FindAll<HeroLantern>().OrderBy(each => each.hero).ToArray();
        Rect[] taken = [.. lanterns.Select(each => OnScreen(each.label.IsUnfolded ? each.label.paper.Box : each.glass.Box))];
        Assert.InRange(taken[^1].Right / Screen.Size.X, least, most);
        const float Blank = 20;                     // pixels of empty margin around the drawings
        for (int i = 1; i < taken.Length; i++) Assert.InRange(OnScreen(lanterns[i].glass.Box).Left - taken[i - 1].Right, -Blank, Blank);
    }

    [Fact]
    public void ASignMarksALoneHeroOnceTheTreeHasWoken()
    {
        var hero = Begin(at: 872)[0].Hero;
        SendFoesAway();
        var sign = Scenes.FindFirst<WideViewSign>();
        GameLoop.RunFor(3);
        Assert.Equal(0, sign.group.alpha);
        foreach (var flame in FlamesOfTheTree) flame.Activate();
        Assert.True(GameLoop.RunUntil(() => sign.group.alpha == 1, 9));
        var fromHero = sign.Transform.Position.Flat() - Camera.Main.WorldToScreen(hero.GetCenterPosition()).Flat();
        Assert.True(MathF.Abs(fromHero.X) < 3 && fromHero.Y is > 10 and < 80, $"{fromHero}");
    }

    /// Makes a foe appear in each frame.
    class Appearances : Behaviour
    {
        SceneObject last;

        public override void OnFrame()
        {
            if (last != null) Destroy(last);
            last = Copy(Dummy.Make(), Hero.GetPosition() + new Vector3(9, 0, 0), Quaternion.Identity);
        }
    }

    [Fact]
    public void AnArrowShowsTheWayToAHeroWhoLeansOnAWallWhileFoesAppear()
    {
        var bot = Begin()[0];
        var wall = new SceneObject("Wall") { Layer = Layers.Ground };
        wall.Transform.Position = Hero.GetPosition() + new Vector3(-6, 10, 0);
        wall.Add<BoxCollider>().size = new(2, 40);
        new SceneObject("Appearances").Add<Appearances>();
        Play([bot], _ => [Bot.Until(() => Scenes.FindFirst<ContinueArrowUI>() != null, Buttons.Left)], 6);
    }
}
