using System.Text.RegularExpressions;

/// Watches the heroes and foes on screen for everything that needs a sound, such as a jump or a hit.
/// Lists each case in which no fitting sound was heard at about the same moment.
sealed class VisibleEvents
{
    const float HearingTolerance = 0.5f;        // seconds that may lie between seeing and hearing
    const float LeapDistance = 5;               // units in a frame; a hero who gets farther was moved by the game, and sounds may still come from the old place

    /// For each kind of event, the groups of sounds that fit it.
    static readonly Dictionary<string, Regex> sounds = new()
    {
        ["foes hit"] = new("^(Hit|HeroHurt|BeastHurt|ShotHit|ShellBurst|ThingStruck|RockHit|AppleLand)|(Ouch|Tangle|Clap|Snap|Bang)$"),
        ["foes beaten"] = new("(Beaten|Bang|Tangle|Chink|Snap)$"),          // most foes have a sound "Beaten"; the other names are for bosses and for foes that burst
        ["heroes hurt"] = new("^(HeroHurt|BeastHurt|ShotHit|GroundHit|Wriggle)"),
        ["blocks"] = new("^Shield"),
        ["finds"] = new("^(Pip|Coin|Key|Playbill|FightWon)"),                    // a won fight may give a key
        ["jumps"] = new("^(Jump|Soul|Dash)"),                                    // when a dash follows at once, only the dash is heard
        ["dashes"] = new("Dash"),
        ["slides"] = new("^Slide"),
    };

    Dictionary<Custom2DController, CharacterState> lastStates = new();           // a frame ago
    readonly Dictionary<string, float> heardAt = new();                          // when each group was heard last
    readonly List<(string What, float At, string Where)> seen = new();
    readonly SortedDictionary<string, int> times = new();
    int foundCount;

    readonly record struct CharacterState(Vector2 Place, float ArrivalTime, float Life, bool Jumps, bool Dashes, bool Slides);

    public List<string> Unheard { get; } = new();

    static float Now => Clock.UnscaledNow;

    public void NoteSound(string group) => heardAt[group] = Now;

    public void NoteEventsOf(IEnumerable<Custom2DController> near)
    {
        var last = lastStates;
        lastStates = near.Distinct().ToDictionary(who => who, who => StateOf(who, last.TryGetValue(who, out var then) ? then : null));
        foreach (var (who, now) in lastStates)
            if (last.TryGetValue(who, out var then) && Now - now.ArrivalTime > HearingTolerance) NoteChanges(who, then, now);
        foreach (var (who, then) in last)
            if (who is AI2DController { canDie: true } && who != null && !who.GetIsControllable() && then.Life > 0 && LifeOf(who) <= 0) NoteSight("foes beaten", who); // some bosses live on at life 0

        int found = GlobalGameplayManager.singleton.Is(out var game) && game.adventureBehavior.Is(out var level) ? level.MapCollectedCoin + level.MapCollectedKey + level.MapCollectedScroll : 0;
        if (found > foundCount) NoteSight("finds", null);
        foundCount = found;
        seen.RemoveAll(TryJudge);
    }

    static float LifeOf(Custom2DController who) => who.HealthManager != null ? who.HealthManager.CurrentLife : 0;

    static CharacterState StateOf(Custom2DController who, CharacterState? last)
    {
        bool isHero = who.isPlayer && NoAnimSoundsSpecialRule.CanPlaySound(who), isSetDown = last is not { } then || Vector2.Distance(then.Place, Bot.PlaceOf(who)) > LeapDistance;
        return new(Bot.PlaceOf(who), isSetDown ? Now : last.Value.ArrivalTime, LifeOf(who), isHero && who.IsJumping, isHero && In(who, StateNames.Dash), isHero && In(who, StateNames.Slide) && who.IsGrounded);
    }

    static bool In(Custom2DController who, string state) => who.stateMachine != null && who.stateMachine.IsStateActive(state);

    void NoteChanges(Custom2DController who, CharacterState last, CharacterState now)
    {
        if (now.Life < last.Life) NoteSight(who.isPlayer ? "heroes hurt" : "foes hit", who);
        if (now.Jumps && !last.Jumps) NoteSight("jumps", who);
        if (now.Dashes && !last.Dashes) NoteSight("dashes", who);
        if (now.Slides && !last.Slides) NoteSight("slides", who);
    }

    public void NoteSight(string what, Custom2DController who)
    {
        seen.Add((what, Now, $"{Scenes.Active.Name}{(who == null ? "" : $" at {Bot.PlaceOf(who).X:0}, {Bot.PlaceOf(who).Y:0} by {who.Object.Name}")}"));
        times[what] = times.GetValueOrDefault(what) + 1;
    }

    bool TryJudge((string What, float At, string Where) sight)
    {
        if (heardAt.Any(each => each.Value >= sight.At - HearingTolerance && sounds[sight.What].IsMatch(each.Key))) return true;
        if (Now < sight.At + HearingTolerance) return false;
        Unheard.Add($"{sight.What} in {sight.Where}, when one heard {string.Join(", ", heardAt.Where(each => each.Value >= sight.At - HearingTolerance).Select(each => each.Key))}");
        return true;
    }

    public override string ToString() => string.Join(", ", times.Select(each => $"{each.Value} {each.Key}"));
}
