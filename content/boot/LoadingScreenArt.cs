using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The loading screen: the four heroes under a night sky. Hold a button, and one of them runs.
static class LoadingScreenArt
{
    static readonly Color night = Palette.Night;

    public static LoadingScreen Build(SceneObject hud)
    {
        SceneObject panel = null;
        Image picture = null;
        var screen = new SceneObject("Loading", hud.Transform).With<CanvasRect>(r => r.FillParent()).With<Image>(i => (i.color, picture) = (night, i));
        picture.Enabled = picture.takesPointer = false; // at the start, the heroes' panel covers the screen by itself
        screen.Child("Heroes", o => Fill(panel = o));
        return screen.With<LoadingScreen>(l =>
        {
            (l.img, l.fadeOutTime) = (picture, 1.5f);   // real seconds: as long as the heroes take to fade out
            l.skipsDelayAtStart = true;
            l.allPopulateUI = [new() { Name = "Heroes", associedGo = panel }];
            l.DefaultSettings.newPopulateUIObject = "Heroes";
            l.CurrentSettings.populateUIObject = panel;
        }).Get<LoadingScreen>();
    }

    static void Fill(SceneObject panel)
    {
        panel.With<CanvasRect>(r => r.FillParent()).Child("Night", o => o.With<CanvasRect>(r => r.FillParent()).With<Image>(i => i.color = night));
        panel.Child("Moon", o => o.With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, new(0, 40)).Size = new(900, 900))
            .With<Image>(i => (i.sprite, i.color) = (Drawings.Art("orchard/things/glow"), Color.White.WithAlpha(0.35f))));
        panel.Child("Knoll", o => o.With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, new(0, -206)).Size = new(1240, 214))
            .With<Image>(i => i.sprite = Drawings.Art("title/knoll")));
        LocalizedText hint = null;
        panel.Child("Hint", o => o.With<CanvasRect>(r => r.AnchorAt(0.5f, 0, new(0, 60)).Size = new(1000, 40))
            .With<Text>(t => (t.size, t.color, t.outlineWidth) = (24, Color.Hex("#ffe9c2"), 0)).With<LocalizedText>(t => hint = t));
        panel.With<LoadingHints>(h => (h.toLocalize, h.allTerms) = (hint, [.. Words.LoadingHints]));

        int[] buttons = [ActionId.Jump, ActionId.Attack, ActionId.Heavy_Attack, ActionId.Grab];
        var heroes = new LoadingPopulate.GraphicData[Cast.Heroes.Length];
        for (int i = 0; i < heroes.Length; i++)
        {
            var hero = new SceneObject(Cast.Heroes[i], panel.Transform)
                .With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, new(-330 + 220 * i, -140)).Size = new(10, 10)).ShowsOnCanvas(Cast.Heroes[i], "Idle", 0.75f);
            heroes[i] = new() { skeleton = hero.Get<SkeletonGraphic>(), idle = "Idle", toPlay = "Run", allActions = [buttons[i]] };
        }
        Image curtain = null;
        panel.Child("Curtain", o => o.With<CanvasRect>(r => r.FillParent()).With<Image>(i => (i.color, curtain) = (night, i)));
        panel.With<LoadingPopulate>(p => (p.allPopulate, p.fakeFadeImg, p.fakeFadeDuration) = (heroes, curtain, 0.4f));
    }
}
