/*
 * Builds the credits menu: a lit garden, and beside it a roll of names that climbs past on a
 * single animation clip. Add paints the garden, lets WriteCredits fill the roll and measure it,
 * and only then can MakeGraph work out how far and how long the roll has to travel. The finished
 * root is bundled under the name that Entry carries. The clip itself tells CreditsMenuUI when the
 * credits are over.
 */
using Brondelix.Content.Puppets;
using static AdditionalMenuData;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The credits, rolling over the garden with all its lanterns lit.
public sealed class CreditsScreen : ContentPart
{
    const string Name = "Adv_CreditsMenu";
    /// <summary>
    /// Height is that of the page and sets the start and the end of the roll's way. Width is that
    /// of one line.
    /// </summary>
    const float Height = 720, Width = 390;
    const float RollX = 424;                    // x of the roll's middle, beside the garden
    const float DistanceAtStart = 470;          // units that the roll has already moved when the screen appears
    const float Pace = 58;                      // units a second

    public static AdditionalMenuData Entry => new() { menuType = AdditionalMenuType.Credits, assetbundletype = AssetBundleType.Specific, bundleName = Name };

    public override void Add(Pack pack)
    {
        var root = Template(Name);
        var credits = root.Add<CreditsMenuUI>();
        credits.camTarget = new SceneObject("Camera's place", root.Transform).Add<CameraTargetEditor>(_ => { });
        var canvas = credits.menuGameObject = new SceneObject("Canvas", root.Transform).With<Canvas>().With<CanvasScaler>(s => s.fitsWholePage = true)
            .With<CanvasGroup>();
        LitGarden.Paint(canvas);
        canvas.Part("Shade").Put(RollX + 30, 0, Width + 130, 1600).Stretched("menu/glow").Get<Image>().color = Palette.Night.WithAlpha(0.62f);
        // The roll's origin is its upper end. It starts at the lower edge of the page, and the
        // lines hang below it.
        var roll = canvas.Part("Roll").Put(RollX, -Height / 2, 0, 0);
        float length = WriteCredits(roll);
        // The way is the length of the roll plus one page, so that the last line also leaves at
        // the top. The animator sits on the root, so the clip's path "Canvas/Roll" has to match
        // the names of the objects.
        credits.animator = root.With<Animator>(a => (a.graph, a.unscaled) = (MakeGraph(length + Height), true)).Get<Animator>();
        canvas.Help((ActionId.MenuValidate, "Credits/Faster"), (ActionId.MenuCancel, "UI_MENU/Back")).Get<CanvasRect>().AnchorAt(0, 0, new(24, 6));
        canvas.Part("Leaves").Put(370, 30, 260, 60, from: 0, level: 0).PointerButton().Calls(credits, nameof(credits.CancelButtonDown));
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, Name), root);
    }

    // Rolls until the last line has gone.
    static AnimatorGraph MakeGraph(float way)
    {
        // For a roll of 3000 units the way is 3720, and the clip takes (3720 - 470) / 58, about 56
        // seconds. It moves y from 110 to 3360, where the lower end of the roll is at 360, the
        // upper edge of the page.
        float seconds = (way - DistanceAtStart) / Pace;
        var clip = new ObjectClip("Roll", seconds).Place("Canvas/Roll", (0, RollX, DistanceAtStart - Height / 2), (seconds, RollX, way - Height / 2));
        // Called a little before the last key, when about 6 units are left to go.
        clip.Call(seconds - 0.1f, nameof(CreditsMenuUI.EndOfCredit));
        var graph = new AnimatorGraph { Name = "Credits" }.Float("Speed", 1);
        // The parameter multiplies the pace of the clip and starts at 1. A higher value also
        // brings the call at the end forward.
        graph.Layer("Roll").State("Roll", clip).speedParameter = "Speed";
        return graph;
    }

    // Writes the credits, and returns their height in units.
    static float WriteCredits(SceneObject roll)
    {
        // Height used so far. The local functions below all add to it, so the order of the calls
        // is the order on the screen.
        float y = 0;
        Next(150).Picture("title/name").Get<CanvasRect>().Size = new(400, 136);
        Makers("Credits/Made", "Windfall Workshop");
        Makers("Credits/Presented", "Moth & Lantern");
        Heading("Credits/Cast");
        foreach (string hero in Cast.Heroes)
        {
            Next(190).Part("Figure").Put(0, -84, 10, 10).ShowsOnCanvas(hero, "Idle", 0.55f);
            Line(hero, 34, Palette.Cream);
        }
        Line(null, 26, Palette.Cream, "Credits/Beetles");
        Works("Credits/Libraries", [.. ThirdPartyWorks.Libraries, .. ThirdPartyWorks.Dependencies]);
        Works("Credits/Fonts", ThirdPartyWorks.Fonts);
        y += 90;
        Next(120).Picture("icons/checkpoint").Get<CanvasRect>().Size = new(110, 110);
        Line(null, 44, Palette.Cream, "Credits/Thanks");
        return y;

        SceneObject Next(float height)
        {
            // Adds the height first, then puts the middle of the line half a height above the new
            // end: the first line, 150 high, has its middle at -75 and fills 0 to -150.
            y += height;
            return roll.Part("Line").Put(0, height / 2 - y, Width, height);
        }

        void Line(string words, float size, Color color, string term = null)
        {
            var text = Next(size * 1.5f).LightWords(term, size).Get<Text>();
            text.color = color;
            // Words are set last and replace the text of the term. With null the term's own text
            // stays.
            if (words is not null) text.text = words;
        }

        void Heading(string term)
        {
            y += 80;
            Line(null, 40, Color.Hex("#ffcf4e"), term);
            y += 14;
        }

        void Makers(string term, string name)
        {
            y += 40;
            Line(null, 26, Color.Hex("#ffcf4e"), term);
            Line(name, 34, Palette.Cream);
        }

        void Works(string term, ThirdPartyWorks.Work[] works)
        {
            Heading(term);
            foreach (var work in works)
            {
                Line(work.Name, 32, Palette.Cream);
                Line($"{work.Author} · {work.Licence}", 23, Color.Hex("#e2cfe8"));
                y += 12;
            }
        }
    }
}
