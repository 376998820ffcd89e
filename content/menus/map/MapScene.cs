using static AdventureMapSelection;

namespace Brondelix.Content;

/// The garden map as a scene of its own. The scene "GardenMap" is only for benchmarks and for trying out the map.
/// Players get the other scene. From there, the way back leads to the title, because of `MenuSource.PauseMenu`.
public sealed class MapScene : ContentPart
{
    public override void Add(Pack pack)
    {
        pack.Scene("GardenMap", static () => Make(MenuSource.MainMenu));
        pack.Scene(CustomSceneManager.c_LevelSelectorSceneName, static () => Make(MenuSource.PauseMenu));
    }

    static void Make(MenuSource from)
    {
        Managers.Make();
        Place("AssetBundles").With<StandaloneStart>().With<AssetBundleCustomManager>();
        LevelCamera.Place(0, 0, "GardenMap", (-10, 0), (10, 0));
        var ui = Place("PlayerUI").With<StandaloneStart>().With<Canvas>(c => c.sortingLayer = 10).With<CanvasScaler>(s => s.fitsWholePage = true).Add<PlayerUI>();
        HudMenus.AddTo(ui);
        Place("Visit").With<OpensMapAtStart>(v => v.from = from);
    }
}
