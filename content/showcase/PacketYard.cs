using static AdditionalMenuData;

namespace Brondelix.Content;

/// Three doors to what one can learn, wear and look at, with 5 keys and 120 pips to spend.
public sealed class PacketYard() : Showground("PacketYard")
{
    const int Keys = 5, Pips = 120;
    const float Apart = 30;

    protected override void Make()
    {
        Managers.Make();
        Background(2 * Apart);
        Lawn([[(-140, 0), (2 * Apart + 140, 0)]]);
        Fence(-40, 0);
        Fence(3 * Apart, 0);
        Station(0, 0, "Packets", "learn, dress, look at playbills");
        foreach (var (i, menu) in new[] { AdditionalMenuType.SkillTree, AdditionalMenuType.SkinSelector, AdditionalMenuType.ScrollViewer }.Index()) Door(Apart * (i + 0.5f), menu);
        Tour(2 * Apart);
    }

    void Door(float x, AdditionalMenuType menu)
    {
        back.Put("things/door", X(x), Y(0));
        Put(new SceneObject("Way to " + menu).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(3, 8), true)).With<OpensMenu>(o => (o.menu, o.keys, o.coins) = (menu, Keys, Pips)), x, 4);
    }
}
