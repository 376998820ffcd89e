using static PlayerAttackSetType;

namespace Brondelix.Content.Puppets;

/// Seconds into a blow: when it lands, when the next may begin, when the hero stands as before.
/// The game already ends a blow at nine tenths of `Length`.
public record BlowTiming(float HitTime, float ReadyTime, float Length)
{
    public static readonly BlowTiming Light = new(0.1f, 0.28f, 0.42f), Firm = new(0.12f, 0.34f, 0.48f), Last = new(0.17f, 0.4f, 0.56f),
        Great = new(0.26f, 0.55f, 0.72f);
}

/// The values of a blow in a fight, whichever hero strikes it. Its name is that of its clip. It pushes away from the hero and upwards.
public record Blow(string Name, PlayerAttackSetType Set, BlowTiming Timing, float Damage, float Push, float Lift = 0)
{
    /// Seconds that a hero hangs in the air before he dives at a foe; the fewest seconds for which he winds up his special blow.
    public const float PoiseTime = 0.2f, WindUpTime = 0.4f;

    public const string ReadySound = "PC_Special_Ready";

    /// All blows. Those of a set are in the order in which they follow each other.
    public static readonly Blow[] All =
    [
        new("Stand1", Stand, BlowTiming.Light, Damage: 2, Push: 50),
        new("Stand2", Stand, BlowTiming.Light, Damage: 2, Push: 60),
        new("Stand3", Stand, BlowTiming.Last, Damage: 3, Push: 170),
        new("Stand4", Stand, BlowTiming.Last, Damage: 4, Push: 400, Lift: 460),
        new("Moving", PlayerAttackSetType.Moving, BlowTiming.Firm, Damage: 3, Push: 300),
        new("Up", Up, BlowTiming.Firm, Damage: 3, Push: 20, Lift: 860),
        new("Air1", Air, BlowTiming.Light, Damage: 2, Push: 50, Lift: 380),
        new("Air2", Air, BlowTiming.Light, Damage: 2, Push: 240, Lift: 300),
        new("Crush", Crush, new(0, 0.4f, 0.42f), Damage: 5, Push: 240, Lift: 480),
        new("Special", Special, new(0.05f, WindUpTime + 0.42f, 0.6f), Damage: 7, Push: 460, Lift: 600),
        new("FlyBlow", FlyModeAttack, BlowTiming.Firm, Damage: 3, Push: 300, Lift: 240),
        new("SlideBlow", DuringSlideAttack, BlowTiming.Light, Damage: 3, Push: 400, Lift: 600),
        new("SlideBlow", Slide, BlowTiming.Light, Damage: 3, Push: 400, Lift: 600),
        new("AirHeavy", AirHeavy, new(0.1f, 0.42f, 0.58f), Damage: 4, Push: 400, Lift: 380),
        new("StandHeavy", StandHeavy, BlowTiming.Great, Damage: 5, Push: 520, Lift: 440),
        new("UpHeavy", UpHeavy, BlowTiming.Great, Damage: 5, Push: 40, Lift: 980),
        new("HeavyDown", HeavyDown, BlowTiming.Great, Damage: 6, Push: 300, Lift: 660),
        new("AirUp", AirUp, BlowTiming.Firm, Damage: 3, Push: 30, Lift: 720),
    ];

    public static Blow Named(string name) => Array.Find(All, blow => blow.Name == name);

    public static string SoundOf(string hero, string motion) => $"PC_{hero}_{motion}";

    public int IndexInSet => Array.IndexOf(Array.FindAll(All, blow => blow.Set == Set), this);
    public bool IsAirborne => Set is Air or AirHeavy or AirUp;
    public bool IsHeavy => Damage >= 4;
}
