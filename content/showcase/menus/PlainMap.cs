/*
 * Builds a bundle whose root carries a MapSelector, and offers the Entry by which a menu list can
 * name that bundle. Add first makes the canvas and allWorldHolder, because World hangs its boards
 * there; World calls Level for each place, and both call View for a camera place. Page then adds a
 * second canvas with the back button and the level's details. Boards and buttons are laid out in
 * canvas pixels, while markers and views hang on the root and need those pixels multiplied by
 * UnitsPerPixel.
 */
using static AdditionalMenuData;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// A map without a garden: two boards with menu buttons, and a camera that flies to the selected one.
public sealed class PlainMap : ContentPart
{
    /// <summary>
    /// Names the template, the bundle's path and the Entry alike; the three must agree, or the
    /// entry points to a bundle that isn't there.
    /// </summary>
    const string Name = "Adv_PlainMap";
    /// <summary>
    /// The canvas of 1280 by 720 pixels thus measures 96 by 54 units, and neighbouring worlds stand
    /// 1180 * 0.075 = 88.5 units apart.
    /// </summary>
    const float UnitsPerPixel = 0.075f, WorldSpacing = 1180;            // units for each pixel of the canvas; pixels from world to world
    const float WorldViewZ = -74.2f, LevelViewZ = -52;                  // z of the camera in front of a world, and in front of a level

    static readonly Vector3 place = new(-25000, 0, 0);

    /// <summary>
    /// Makes a new object at each read, so changing one entry leaves later ones as they are.
    /// </summary>
    public static AdditionalMenuData Entry =>
        new() { menuType = AdditionalMenuType.MapSelector, assetbundletype = AssetBundleType.Specific, bundleName = Name };

    public override void Add(Pack pack)
    {
        var root = Template(Name);
        root.Transform.Position = place;
        var menu = root.Add<MapSelector>();
        // The camera starts where the view of world 0 is, at x 0 and the same z.
        menu.camTarget = new SceneObject("Camera's place", root.Transform).At(0, 0, WorldViewZ).Add<CameraTargetEditor>(_ => { });
        var canvas = menu.menuGameObject = new SceneObject("Map", root.Transform).Scaled(UnitsPerPixel, UnitsPerPixel)
            .With<Canvas>(c => c.Kind = CanvasKind.InWorld).With<CanvasGroup>().Put(0, 0, 1280, 720);
        // Centred at 590, midway between the boards at 0 and 1180. With more than two worlds this
        // middle would have to move.
        canvas.Part("Dusk").Put(WorldSpacing / 2, 0, 6000, 4000).With<Image>(i => i.color = Palette.Dusk);
        menu.iconSelector = new SceneObject("Marker", root.Transform).Scaled(3, 3).Drawn("hud/marker", Palette.Gain).Off();
        // Must be set before the next line, since World reads it from the menu to place its board.
        menu.allWorldHolder = canvas.Part("Worlds");
        menu.allWorldInfos = [.. Garden.Worlds.Take(2).Select((world, i) => World(menu, world, i))];
        Page(menu, new SceneObject("Page", root.Transform).With<Canvas>().With<CanvasScaler>(s => s.fitsWholePage = true));
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, Name), root);
    }

    /// <summary>
    /// The index serves three ends: the number sent on a click, the one stored in the info, and the
    /// board's x. A place is shown by its first level only, so it must have at least one.
    /// </summary>
    static MapSelector.WorldInfos World(MapSelector menu, Garden.World world, int index)
    {
        var board = menu.allWorldHolder.Part("World").Put(index * WorldSpacing, 0, 900, 560).Paper();
        var tag = board.TagButton(world.Term, 420, 80, size: 38).Put(0, -20, 420, 80, level: 1).Calls(menu, nameof(menu.SelectWorldFromClick), index);
        var levels = board.Part("Levels");
        return new()
        {
            Name = world.Term,
            index = index,
            button = tag.Get<Button>(),
            holder = tag,
            allLevelsHolder = levels,
            worldLockCam = View(menu, index * WorldSpacing, 0, WorldViewZ),
            allLevelsInfos = [.. world.Places.Select((each, i) => Level(menu, levels, each.Levels[0], index * WorldSpacing, i))],
        };
    }

    /// <summary>
    /// x is the board's middle in canvas pixels. The button lies inside the board and leaves x out,
    /// but the marker and the view hang on the menu and must add it: in world 1 the marker stands
    /// at (1180 - 330) * 0.075 = 63.75 units.
    /// </summary>
    static MapSelector.LevelInfos Level(MapSelector menu, SceneObject levels, Garden.Stage stage, float x, int index)
    {
        // Gives 110, 14, -82 and so on: buttons 74 high with 22 between them.
        float y = 110 - 96 * index;
        // The index counts within one world, so 0 occurs on both boards, and the call does not say
        // which world is meant.
        var tag = levels.TagButton(stage.Term, 520, 74, "icons/checkpoint", 32).Put(0, y, 520, 74).Calls(menu, nameof(menu.LoadLevel), index);
        return new()
        {
            Name = stage.Scene,
            index = index,
            displayedName = stage.Term,
            button = tag.Get<Button>(),
            holder = tag,
            destination = CheckPoints.StartOf(stage.Scene),
            levelIcon = tag.Get<SelectableLook>().icon,
            graphic = tag.Get<SelectableLook>().icon.Object,
            iconPosition = new SceneObject("Marker's place", menu.Transform).At((x - 330) * UnitsPerPixel, y * UnitsPerPixel).Transform,
            levelLockCam = View(menu, x, y, LevelViewZ),
        };
    }

    static LockCameraActivable View(MapSelector menu, float x, float y, float z)
    {
        var target = new SceneObject("View", menu.Transform).At(x * UnitsPerPixel, y * UnitsPerPixel, z);
        return target.Add<LockCameraActivable>(view => (view.target, view.timeToLock) = (target.Transform, 0.6f));
    }

    /// <summary>
    /// Both holders start switched off and are filled in that state; the menu keeps references to
    /// them and to the texts, which begin without a term.
    /// </summary>
    static void Page(MapSelector menu, SceneObject canvas)
    {
        menu.uiButton = canvas.Part("Ways").With<CanvasGroup>().Off();
        ClickOnly(menu.uiButton.TagButton("UI_MENU/Back", 250).Put(-150, 54, 250, 66, from: 1, level: 0).WithoutPressSound()).Calls(menu, nameof(menu.GoBack));
        var sheet = menu.levelInfoUI = canvas.Part("Level").Put(-210, -130, 380, 190, from: 1, level: 1).PaperStrip().Off();
        menu.levelIcon = sheet.Part("Icon").Put(50, -44, 56, 56, 0, 1).Picture("icons/checkpoint").Get<Image>();
        menu.levelName = sheet.Part("Name").Put(36, -44, 260, 50, level: 1).Words(null, 28, Palette.Crimson).Get<Text>();
        menu.coinsCollectiblesCount = Count("coin-5", -86);
        menu.scrollCollectiblesCount = Count("scroll", 94);

        // Puts an icon and its number side by side around x: for the coins at -86, the icon goes
        // to -148 and the text to -64.
        Text Count(string icon, float x)
        {
            sheet.Part(icon).Put(x - 62, 56, 46, 46, level: 0).Picture("icons/" + icon);
            return sheet.Part("Count").Put(x + 22, 56, 120, 40, level: 0).Words(null, 26, side: TextAlignment.Left).Get<Text>();
        }
    }

    // Makes a menu button that can only be clicked: the selection stays on the map.
    static SceneObject ClickOnly(SceneObject tag)
    {
        tag.Get<Button>().navigation = NavigationKind.None;
        return tag;
    }
}
