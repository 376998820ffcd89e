using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The heroes' lanterns, on a string along the top of the screen. Places are measured from a hook, to the right and down.
public static class HeroPanels
{
    const float FirstHook = 70, Apart = 234;

    public static Sprite Face(string hero, string mood = "") => Drawings.Art("hud/faces/" + hero.ToLowerInvariant() + mood);

    public static void Hang(PlayerUI ui)
    {
        var row = Hook(ui.Object, "Heroes", FirstHook, 4).With<CanvasGroup>(g => g.alpha = 0);
        for (int i = -1; i < 6; i++) Put(row, "hud/string", i * Apart - 3, 0);
        (ui.playerInfo, ui.playerUIData) = (row.Get<CanvasGroup>(), [.. Cast.Heroes.Select((hero, index) => Panel(Hook(row, hero, index * Apart, 0), hero, index))]);
        CornerTags.Hang(ui);
    }

    static PlayerUIData Panel(SceneObject root, string hero, int index)
    {
        var all = Hook(root, "Lantern and label", 0, 0);
        Stretch(all, "hud/label", 4, 42, 178, 72);
        var panel = new PlayerUIData { playerType = (PlayerType)index, gameObjectHandler = root, PortraitAndGaugesHandler = all, portraitPicture = Face(hero) };
        var gauges = Hook(all, "Gauges", 0, 0);
        (panel.lifeBarHandler, panel.lifeBarImg) = Gauge(gauges, "hud/juice-life", 48, 128, 30);
        (panel.powerUpBarHandler, panel.powerBarImg) = Gauge(gauges, "hud/juice-power", 80, 112, 20);
        var (waiting, life) = Gauge(gauges, "hud/juice-life", 66, 112, 20);
        panel.alternativeLifeBar = life;

        var words = Hook(all, "Words", 52, 50, 112, 52).Words(null, 23);
        var glyph = Hook(all, "Button", 0, 0).Put(108, -122, 38, 38).Glyph(ActionId.MenuValidate);      // on the lower edge: a key with a long name is wide
        var lamp = Hook(all, "Lantern", 0, 0);
        panel.respawnFeedbackImage = Put(lamp, "hud/light-full", 0, 74);
        var glass = Put(lamp, "hud/lantern", 0, 0);
        var ring = Put(lamp, "hud/lantern-ring", 0, 0);
        panel.portrait = Put(lamp, "hud/faces/" + hero.ToLowerInvariant(), 0, 74);
        var wisp = Put(lamp, "hud/wisp", 0, 76, 0.8f);
        panel.deadObject = wisp.Object.Off();
        var front = Put(lamp, "hud/lantern-front", 0, 0);
        Put(lamp, "hud/lantern-gloss", 0, 0);
        var number = Hook(lamp, "Number", -15, 102, 30, 30).Words(null, 23, Palette.Plum).Get<Text>();
        var touch = Hook(all, "Touch", -40, 30, 222, 100).PointerButton().With<SwitchCharacterButton>();
        touch.Calls(touch.Get<SwitchCharacterButton>(), nameof(SwitchCharacterButton.SwitchCharacter), index).Off();
        panel.portraitWorldPos = new SceneObject("In the level", root.Transform).Transform;
        root.With<HeroLantern>(l =>
        {
            (l.hero, l.lamp, l.glass, l.lit, l.unlit) = (index, lamp.Transform, glass, glass.sprite, Drawings.Art("hud/lantern-out"));
            (l.rims, l.wisp, l.number, l.gauges, l.waitingGauge) = ([ring, front], wisp, number, gauges, waiting);
            (l.words, l.button, l.touchButton) = (words.Get<Text>(), glyph.Get<ChangeImgDependingOnDevice>(), touch);
        });
        return panel;
    }

    static (SceneObject tube, Image juice) Gauge(SceneObject parent, string art, float y, float width, float height)
    {
        var tube = Stretch(parent, "hud/tube", 32, y, width, height).Object;
        return (tube, tube.Part("Inside").Inset(6, 3.8f, 4, 3.8f).Part("Juice").Stretched(art).Get<Image>());
    }

    static SceneObject Hook(SceneObject parent, string name, float x, float y, float width = 0, float height = 0) =>
        new SceneObject(name, parent.Transform).With<CanvasRect>(r => r.HangAt(0, 1, new(x, -y)).Size = new(width, height));

    static Image Stretch(SceneObject parent, string art, float x, float y, float width, float height) =>
        Hook(parent, art, x, y, width, height).Stretched(art).Get<Image>();

    // By its pivot.
    static Image Put(SceneObject parent, string art, float x, float y, float size = 1)
    {
        var image = Hook(parent, art, x, y).Picture(art).Get<Image>();
        var (box, drawn) = (image.Box, image.PreferredSize);
        box.Pivot = image.sprite.pivot / image.sprite.pixelsPerUnit * Image.UnitsOfSprite / drawn;
        (box.Size, box.AnchoredPlace) = (drawn * size, new(x, -y));
        return image;
    }
}
