namespace Brondelix.Content;

// The stations with things that heroes collect, light up or open.
public sealed partial class GalleryOfThings
{
    readonly PipTrail pips = new(PickupCatalogue.In(LevelOfPickups));

    Action[] FindStations => [Pips, WebPips, KeyAndPlaybill, PiggyPot, Nutshell, LanternAndGate, HeartsAndPower, HungryLantern, Crest];

    void Pips()
    {
        float x = Station(84, "Pips", "run and jump");
        pips.Arc(4, (x + 8, 0), (x + 20, 0)).Jump(6, x + 23, 0).Jump(6, x + 45, 0).Large(x + 70, 3.5f);
    }

    void WebPips()
    {
        float x = Station(44, "Web pips", "strike an apple in");
        Put(Props.Apple(), x + 8, Props.Radius);
        pips.Web(x + 20, 8);
    }

    void KeyAndPlaybill()
    {
        float x = Station(36, "Key, playbill", "take them");
        Put(Pickups.Key(0), x + 10, 4);
        Put(Pickups.Playbill(0), x + 21, 4);
    }

    void PiggyPot() => Put(Hoards.PiggyPot(pips.TakePipNumber()), Station(36, "Piggy pot", "jump, then strike") + 13);

    void Nutshell() => Put(Hoards.Nutshell(Pickups.Key(3)), Station(32, "Nutshell", "Pellwin knocks") + 12);

    void LanternAndGate()
    {
        float x = Station(44, "Dark lantern", "opens the bud gate");
        When(DarkLantern.OnPost(x + 12, 0).IsLit).Then(BudGate.At(x + 25, 0));
    }

    void HeartsAndPower()
    {
        float x = Station(56, "Heart, power", "the last comes again");
        Put(Refills.Heart(), x + 14, 5);
        Put(Refills.PowerLight(), x + 26, 5);
        Put(Template("Bonuses"), x + 40, 5).With<BonusSpawner>(s =>
        {
            (s.bonusRespawnTimeMin, s.bonusRespawnTimeMax, s.spawnPositions) = (2, 4, [s.Transform]);
            s.bonusList = [new() { bonus = CharacterEffects.Reference(PickupEffects.HangingHeart), weight = 1 }];
        });
    }

    void HungryLantern()
    {
        float x = Station(72, "Hungry lantern", "bring oil, press grab");
        Heroes.HungryLantern(1, x + 12, 0);
        for (int i = 0; i < 5; i++) Put(Refills.Oil(drops: 4), x + 30 + 6 * i, 5 + i % 2 * 2);
    }

    void Crest()
    {
        float x = Station(50, "Crest", "Rasko presses grab");
        var block = Put(Barriers.Brushwood(), x + 28).GetBelow<DestructibleGPE>(true);
        Put(Crests.Plain(CharacterSpecificTrigger.TriggerType.RaskoKing), x + 16).Get<CharacterSpecificTrigger>().toDestroyOnActivate = block;
    }
}
