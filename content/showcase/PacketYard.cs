/*
 * Lines up five doors that open menus, then sixteen figures to dress up from. Door makes a sign, a
 * picture and a trigger that carries the menu's settings; AddFigure makes a figure and its zone.
 * SetUpTour comes last, because it reads the stations that the earlier calls have added.
 */
using static AdditionalMenuData;

namespace Brondelix.Content;

/// Doors to skills, skins and playbills, with 5 keys and 120 pips to spend, and a row of everything that heroes can wear.
public sealed class PacketYard() : Showground("PacketYard")
{
    const int Keys = 5, Pips = 120;
    /// <summary>
    /// The doors stand at 0 to 200 and the wardrobe's sign at 250. The last figure is at 250 + 16 *
    /// 11 = 426, and Length leaves 20 beyond it.
    /// </summary>
    const float DoorSpacing = 50, WardrobeX = 5 * DoorSpacing, SkinSpacing = 11, Length = WardrobeX + 16 * SkinSpacing + 20;

    protected override void Make()
    {
        Managers.Make();
        Background(Length);
        Lawn([[(-140, 0), (Length + 140, 0)]]);
        Fence(-40, 0);
        Fence(Length, 0);
        Door(0, "Skills", "for 5 keys", AdditionalMenuType.SkillTree);
        Door(DoorSpacing, "Skins", "for 120 pips", AdditionalMenuType.SkinSelector);
        Door(2 * DoorSpacing, "Playbills", "to look at", AdditionalMenuType.ScrollViewer);
        Door(3 * DoorSpacing, "A first playbill", "is explained", AdditionalMenuType.ScrollViewer, ScrollViewerUI.MenuSource.FirstUnlock);
        Door(4 * DoorSpacing, "A new playbill", "is shown alone", AdditionalMenuType.ScrollViewer, ScrollViewerUI.MenuSource.UnlockScroll);
        Station(WardrobeX, 0, "Wardrobe", "walk up to one");
        for (int hero = 0; hero < 4; hero++)
            for (int skin = 0; skin < 4; skin++) AddFigure(hero, skin, WardrobeX + (4 * hero + skin + 1) * SkinSpacing, 0.6f);
        SetUpTour(Length);
    }

    void Door(float x, string title, string hint, AdditionalMenuType menu, ScrollViewerUI.MenuSource playbillsFrom = ScrollViewerUI.MenuSource.PauseMenu)
    {
        const float Beside = 15;
        Station(x, 0, title, hint);
        back.Put("things/door", X(x + Beside), Y(0));
        // The trigger covers x + 13.5 to x + 16.5, clear of the station's own place, so arriving
        // at the sign does not open the menu.
        Put(new SceneObject("Way to " + title).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(3, 8), true)).With<OpensMenu>(o =>
        {
            (o.menu, o.keys, o.coins) = (menu, Keys, Pips);
            (o.playbillLevels, o.playbillSource) = ([.. Levels.All.Select(level => level.Scene)], playbillsFrom);
        }), x + Beside, 4);
    }
}
