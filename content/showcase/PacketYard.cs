using static AdditionalMenuData;

namespace Brondelix.Content;

/// Three doors to what one can learn, wear and look at, with 5 keys and 120 pips to spend.
public sealed class PacketYard() : Showground("PacketYard")
{
    const int Keys = 5, Pips = 120;
    const float Apart = 50;

    protected override void Make()
    {
        Managers.Make();
        Background(3 * Apart);
        Lawn([[(-140, 0), (3 * Apart + 140, 0)]]);
        Fence(-40, 0);
        Fence(3 * Apart, 0);
        Door(0, "Skills", "for 5 keys", AdditionalMenuType.SkillTree);
        Door(Apart, "Skins", "for 120 pips", AdditionalMenuType.SkinSelector);
        Door(2 * Apart, "Playbills", "to look at", AdditionalMenuType.ScrollViewer);
        Tour(3 * Apart);
    }

    void Door(float x, string title, string hint, AdditionalMenuType menu)
    {
        const float Beside = 15;
        Station(x, 0, title, hint);
        back.Put("things/door", X(x + Beside), Y(0));
        Put(new SceneObject("Way to " + title).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(3, 8), true)).With<OpensMenu>(o => (o.menu, o.keys, o.coins, o.playbillsOf) = (menu, Keys, Pips, [.. Levels.All.Select(level => level.Scene)])), x + Beside, 4);
    }
}
