/*
 * Puts up the managers, asset bundles, camera and player UI first, and adds the MapVisit object
 * last, when they are all in place; HudMenus.Fit needs the finished PlayerUI.
 */
namespace Brondelix.Content;

/// The garden map, by itself.
public sealed class MapScene : ContentPart
{
    public override void Add(Pack pack) => pack.Scene("GardenMap", static () =>
    {
        Managers.Make();
        Place("AssetBundles").With<OpenedAlone>().With<AssetBundleCustomManager>();
        LevelCamera.Place(0, 0, "GardenMap", (-10, 0), (10, 0));
        var ui = Place("PlayerUI").With<OpenedAlone>().With<Canvas>(c => c.sortingLayer = 10).With<CanvasScaler>(s => s.showsAll = true).Add<PlayerUI>();
        HudMenus.Fit(ui);
        Place("Visit").With<MapVisit>();
    });
}
