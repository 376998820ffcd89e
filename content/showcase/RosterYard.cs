/*
 * Lays a meadow in two pieces with a gap between them and sets up its trials from left to right:
 * skins, fire, ferry, checkpoint and brawl. Positions that belong together derive from the
 * constants, so moving an edge of the gap also moves the ferry. The heroes' places are listed by
 * hand and not taken from the stations.
 */
namespace Brondelix.Content;

/// A place to join, leave, change heroes and be beaten: a meadow with skins to try on, a fire, a gap with a ferry, a lantern, and dummies that hit back.
public sealed class RosterYard() : Showground("Roster")
{
    public const float FireX = 40, GapFrom = 70, GapTo = 118, Checkpoint = 136, BrawlX = 176;
    const float Length = 220;

    protected override void Make()
    {
        Managers.Make();
        Background(Length);
        // Two separate calls leave the gap open; stretches within one call would be joined.
        Lawn([[(-190, 0), (GapFrom, 0)]]);
        Lawn([[(GapTo, 0), (Length + 80, 0)]]);
        Fence(-100, 0);
        Fence(Length, 0);
        Station(-76, 0, "Skins", "walk up to one");
        // Figures stand at -30, -42, -54 and -66. Their height of 3.8 is twice that of the crate's
        // centre, so they stand on top.
        for (int skin = 0; skin < 4; skin++)
        {
            back.Put("things/crate", X(-30 - 12 * skin), Y(1.9f), 0.5f);
            AddFigure(0, skin, -30 - 12 * skin, 3.8f);
        }
        Station(-10, 0, "Friends", "hold E to leave");
        Station(20, 0, "Heroes", "Q and E change");
        Embers();
        Station(62, 0, "Ferry", "room for four");
        // The ferry goes from 78 to 110. Being 14 wide, it stops 1 short of the edges at 70 and
        // 118.
        WithArt(Ferry(GapFrom + 8, 0.5f, 14, new(GapTo - GapFrom - 16, 0), 2.8f), "things/swing", GapFrom + 8, 0.5f, 0.7f);
        Heroes.Lantern(1, Checkpoint, 0);
        Station(160, 0, "Brawl", "stay by their light");
        foreach (float x in new[] { BrawlX, BrawlX + 10 }) EngineObject.Copy(Dummy.Make().Ramming(damage: 25), World(x, 0).WithZ(0.05f), Quaternion.Identity);
        // A new station needs its own entry here. The fourth place, 126, lies beyond the gap but
        // before the checkpoint.
        Heroes.Start((-4, 0.5f), (24, 0.5f), (58, 0.5f), (126, 0.5f), (156, 0.5f));
        LevelCamera.Place(0, LevelCamera.HeightOverHeroes, "Orchard", (-100, 0), (Length, 0));
    }

    static void Embers() => Zone("Embers", FireX, 1.2f, 5, 2.4f).OnLayer(Layers.DamageToPlayer)
        .With<DamageTrigger>(t => (t.killInstantly, t.layers) = (true, LayerMask.Of(Layers.PlayerDamageReceiver)))
        .Child("Heap", o => o.At(0, -1.3f, 0.1f).Scaled(0.7f, 0.7f).Drawn("fight/compost"))
        .Child(FightYard.Flames());
}
