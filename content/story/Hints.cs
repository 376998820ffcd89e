using Brondelix.Content.Puppets;
using static Hint;
using static InputVisual.GlyphEntry;

namespace Brondelix.Content;

/// All hints, and how a level shows one: `Hints.At(Hints.Jump, 12, 0)`. Their texts are in `HintWords`.
public sealed class Hints : ContentPart
{
    public const string Run = "Run", Jump = "Jump", DoubleJump = "DoubleJump", WallJump = "WallJump", Glide = "Glide", Drop = "Drop", Dash = "Dash";
    public const string Strike = "Strike", StrikeUp = "StrikeUp", Crush = "Crush", HeldBlow = "HeldBlow", Fuse = "Fuse", Knock = "Knock", ShakeFree = "ShakeFree",
        ChangeHero = "ChangeHero", Ride = "Ride", Howl = "Howl", Horns = "Horns", Carries = "Carries", Fist = "Fist", Fetch = "Fetch", Slugs = "Slugs",
        Smash = "Smash", Berries = "Berries", MoreBerries = "MoreBerries", Dive = "Dive", Clock = "Clock", CallClock = "CallClock", Steer = "Steer", Bellows = "Bellows", Mint = "Mint", Oil = "Oil", Blow = "Blow", Steam = "Steam";
    public const string Race = "Race", Saddle = "Saddle";
    public const string LightShoots = "LightShoots", Sling = "Sling", PodJump = "PodJump", Boat = "Boat", NextBoat = "NextBoat", HookRings = "HookRings", DarkLanterns = "DarkLanterns", Bed = "Bed";
    public const string Hush = "Hush", Hum = "Hum", Float = "Float";
    public const string MushroomBell = "MushroomBell", BellTips = "BellTips";
    public const string Shell = "Shell", Wheel = "Wheel", Helmet = "Helmet", Fur = "Fur", Bow = "Bow", Lamps = "Lamps", Hat = "Hat", SoftBack = "SoftBack",
        FromBehind = "FromBehind", StuckTail = "StuckTail", LureTail = "LureTail", StuckFoot = "StuckFoot", DodgeFoot = "DodgeFoot", SoftBelly = "SoftBelly", Giddy = "Giddy", Web = "Web", AllThree = "AllThree",
        BothBells = "BothBells", Pots = "Pots", Knobs = "Knobs",
        Crate = "Crate", Belts = "Belts", Bubble = "Bubble", Painted = "Painted", Crank = "Crank", CallPellwin = "CallPellwin",
        InOneBreath = "InOneBreath", Tips = "Tips", LeadsBack = "LeadsBack", SpringyCap = "SpringyCap", Tree = "Tree", LitDoor = "LitDoor";
    public const string Hill = "Hill", OnDuty = "OnDuty", AllFour = "AllFour", Sleepyheads = "Sleepyheads", Swings = "Swings", GetOff = "GetOff", RideThrough = "RideThrough", RaceStart = "RaceStart", Clap = "Clap";
    public const string Death = "Death", Power = "Power", Coins = "Coins", Keys = "Keys";

    public const float Patience = 7;                // seconds for which players who know a hint may hesitate before they see it again
    const float Stays = 5, Rests = 10;
    const float ZoneHeight = 70;                    // units, so that nobody can jump over it

    /// The names listed above.
    public static IEnumerable<string> Names => typeof(Hints).GetFields().Where(static each => each.IsLiteral).Select(static each => each.GetRawConstantValue()).OfType<string>();

    /// Shows a hint once, to the first hero who comes to this stretch of ground.
    public static SceneObject At(string hint, float x, float y, float width = 4) =>
        GroundZone("Hint " + hint, x, y, width).With<HintTrigger>(t => (t.hintID, t.duration, t.hideWhenLeavingTrigger) = (hint, Stays, false));

    /// A hint for a switch to show.
    public static HintActivable Show(string hint) => Place("Hint " + hint).Add<HintActivable>(a => (a.hintID, a.duration) = (hint, Stays));

    /// Shows a hint now and then while a hero is in the zone, until `done` is met. Players who know it already only see it if they hesitate.
    public static Switch Until(SwitchCondition done, string hint, SceneObject zone, float patience = Patience) =>
        Until(done, hint, Wiring.AnybodyIn(zone), patience);

    public static Switch Until(SwitchCondition done, string hint, SwitchCondition isNear, float patience = Patience, Transform about = null) =>
        Whenever(isNear, hint, patience, about).Unless(done);

    /// Shows a hint now and then while somebody is near. Players who know it already only see it if they hesitate.
    /// With `readerState`, only players whose heroes are in this state see it.
    public static Switch Whenever(SwitchCondition isNear, string hint, float patience = Patience, Transform about = null, string readerState = "") =>
        Wiring.When(isNear).Then(Show(hint).Tuned(a => (a.repeatAfter, a.hesitationTime, a.about, a.readerState) = (Rests, patience, about, readerState)));

    /// Shows a hint about something that an earlier level has taught, but only to players who hesitate.
    public static Switch Remind(SwitchCondition done, string hint, SceneObject zone, float after = Patience) => Remind(hint, Wiring.AnybodyIn(zone), after).Unless(done);

    /// Shows a hint that most players don't need: only those who hesitate see it.
    public static Switch Remind(string hint, SwitchCondition isNear, float after = Patience) =>
        Wiring.When(isNear).Then(Show(hint).Tuned(a => (a.repeatAfter, a.hesitationTime, a.isForHesitant) = (Rests, after, true)));

    /// A zone that reaches from the ground up so high that nobody can jump over it.
    public static SceneObject GroundZone(string name, float x, float y, float width) =>
        LevelPart.Zone(name, x + width / 2, y + ZoneHeight / 2 - 2, width, ZoneHeight);

    public override Batch Batch => Batch.Creatures;             // many hints show creatures

    public override void Add(Pack pack)
    {
        HintDataDirectory[] groups =
            [new() { Name = "Moves", hintGroup = Moves }, new() { Name = "Riddles", hintGroup = Riddles }, new() { Name = "First times", hintGroup = FirstTimes }];
        if (Names.Except(groups.SelectMany(static group => group.hintGroup).Select(static hint => hint.Name)).FirstOrDefault() is { } missing)
            throw new ContentException($"The hint \"{missing}\" has a name, but is in no group: add it to one");
        pack.AddResource(GlobalParam.HINT_LIST_NAME, new HintList
        {
            allHintData = groups,
            firstDeathTutorial = Death,
            firstPowerUpTutorial = Power,
            firstCoinTutorial = Coins,
            firstKeyTutorial = Keys,
        });
    }

    static Hint[] Moves =>
    [
        Both(Run, (ActionId.Move_Horizontal, GlyphType.Negative), HintSeparator.None, (ActionId.Move_Horizontal, GlyphType.Positive)),
        Press(Jump, ActionId.Jump),
        Press(DoubleJump, ActionId.Jump),
        Press(WallJump, ActionId.Jump),
        WithMotion(Press(Glide, ActionId.Jump), "Rasko", "Glide"),
        PressWithStick(Drop, GlyphType.Negative, ActionId.Jump),
        Press(Dash, ActionId.DashButton),
        Press(Strike, ActionId.Attack),
        PressWithStick(StrikeUp, GlyphType.Positive, ActionId.Attack),
        PressWithStick(Crush, GlyphType.Negative, ActionId.Attack),
        WithPicture(Plain(Shell), "creatures/snail/shell", 72),
        WithPicture(Plain(Wheel), "creatures/roller/ball", 72),
        WithPicture(Plain(Helmet), "creatures/beetle/head", 72),
        WithPicture(Plain(Fur), "creatures/digger/cap", 72),
        WithPicture(Plain(Hill), "creatures/porter/cap", 72),
        WithPicture(Plain(OnDuty), "creatures/guard/cap", 72),
        WithPicture(Plain(Bow), "creatures/moth/hat", 72),
        Press(Lamps, ActionId.Attack),
        WithPicture(Plain(SoftBack), "creatures/centipede/head", 72),
        WithPicture(Plain(StuckTail), "creatures/centipede/hook", 72),
        WithPicture(Plain(LureTail), "creatures/centipede/head", 72),
        WithPicture(Plain(StuckFoot), "creatures/centipede/toes", 72),
        WithPicture(Plain(DodgeFoot), "creatures/centipede/toes", 72),
        WithPicture(Plain(FromBehind), "creatures/potman/head", 72),
        Press(SoftBelly, ActionId.Jump),
        WithPicture(Plain(Giddy), "creatures/potman/head", 72),
        Press(Hat, ActionId.Jump),
        Press(HeldBlow, ActionId.Heavy_Attack),
        Both(Fuse, (ActionId.Attack, GlyphType.Normal), HintSeparator.None, (ActionId.Grab, GlyphType.Normal)),
        WithPicture(Press(Knock, ActionId.Attack), "hud/faces/pellwin", 96, HintImagePosition.Right),
        Both(ShakeFree, (ActionId.Move_Horizontal, GlyphType.Negative), HintSeparator.None, (ActionId.Move_Horizontal, GlyphType.Positive)),
        WithChangeButtons(ChangeHero),
        Press(Ride, ActionId.Grab),
        Press(RideThrough, ActionId.Grab),
        Press(GetOff, ActionId.Grab),
        Press(Clap, ActionId.Grab),
        Press(Howl, ActionId.Heavy_Attack),
        Press(Horns, ActionId.Jump),
        Press(Slugs, ActionId.Attack),
        Press(Carries, ActionId.Grab),
        Press(Fist, ActionId.Heavy_Attack),
        WithPicture(Plain(Fetch), "creatures/potman/head", 72),
        WithPicture(Plain(Steam), "kiln/things/chimney", 72),
        Press(Smash, ActionId.Attack),
        Press(Race, ActionId.Attack),
        Press(RaceStart, ActionId.Attack),
        WithPicture(Press(Saddle, ActionId.Grab), "creatures/hound/lantern", 72, HintImagePosition.Right),
        Both(Oil, (ActionId.Attack, GlyphType.Normal), HintSeparator.None, (ActionId.Grab, GlyphType.Normal)),
        Press(Mint, ActionId.Grab),
        Press(Blow, ActionId.Controlled_Action),
        Press(CallClock, ActionId.Controlled_Action),
        WithPicture(Plain(Dive), "creatures/winged-beetle/head", 72),
        Both(Steer, (ActionId.Move_Vertical, GlyphType.Positive), HintSeparator.None, (ActionId.Move_Vertical, GlyphType.Negative)),
        Press(Clock, ActionId.Jump),
        Press(Bellows, ActionId.Grab),
        Press(LightShoots, ActionId.Attack),
        PressWithStick(Sling, GlyphType.Negative, ActionId.Jump),
        Press(PodJump, ActionId.Jump),
        WithPicture(Plain(Boat), "roots/things/pod-boat", 72),
        WithPicture(Plain(NextBoat), "roots/things/pod-boat", 72),
        Press(HookRings, ActionId.Attack),
        Press(DarkLanterns, ActionId.Attack),
        Press(Bed, ActionId.Grab),
        WithPicture(Plain(Hush), "quiet/glow-worm-listening", 72),
        Press(Hum, ActionId.PowerUp),
        Press(Float, ActionId.PowerUp),
        Press(MushroomBell, ActionId.Attack),
        Press(BellTips, ActionId.Attack),
    ];

    static Hint[] Riddles =>
    [
        PressWithStick(Web, GlyphType.Positive, ActionId.Attack),
        Press(InOneBreath, ActionId.Attack),
        WithPicture(Plain(Tips), "finds/bulb"),
        WithPicture(Plain(LeadsBack), "finds/bulb"),
        Press(SpringyCap, ActionId.Jump),
        Press(Tree, ActionId.Jump),
        Press(LitDoor, ActionId.Jump),
        Press(AllFour, ActionId.Attack),
        Press(Sleepyheads, ActionId.Attack),
        Plain(Berries),
        Press(MoreBerries, ActionId.Attack),
        Press(Swings, ActionId.Attack),
        Press(Pots, ActionId.Attack),
        Press(Knobs, ActionId.Attack),
        Press(Crate, ActionId.Grab),
        Press(Belts, ActionId.Grab),
        Press(Bubble, ActionId.Jump),
        Press(Painted, ActionId.Attack),
        Press(Crank, ActionId.Attack),
        WithPicture(Plain(AllThree), "icons/key"),
        WithPicture(Plain(BothBells), "icons/key"),
        WithPicture(WithChangeButtons(CallPellwin), "hud/faces/pellwin", 96, HintImagePosition.Right),
    ];

    static Hint[] FirstTimes =>
    [
        WithPicture(Plain(Death), "icons/fall"),
        Press(Power, ActionId.PowerUp),
        Plain(Coins, Purse),
        WithPicture(Plain(Keys), "icons/key"),
    ];

    static SceneObject Purse
    {
        get
        {
            var purse = Template("HintPurse").Put(0, 0, 78, 52);
            foreach (var (art, x) in new[] { ("coin-5", 15f), ("coin-1", -22f) }) purse.Part(art).Put(x, 0, 48, 48).Picture("icons/" + art);
            return purse;
        }
    }

    static Hint Plain(string name, SceneObject shown = null) =>
        new() { Name = name, localizedMessageToShow = "Hints/" + name, displayInput = false, prefab = shown };

    static Hint Press(string name, int action)
    {
        var hint = Plain(name);
        (hint.displayInput, hint.actionToShow) = (true, action);
        return hint;
    }

    static Hint Both(string name, (int action, GlyphType way) first, HintSeparator between, (int action, GlyphType way) second)
    {
        var hint = Press(name, first.action);
        (hint.glyphType, hint.actionSeparatorType, hint.applyIcon2, hint.actionToShow2, hint.glyphType2) =
            (first.way, between, true, second.action, second.way);
        return hint;
    }

    static Hint WithChangeButtons(string name) =>
        Both(name, (ActionId.Change_Player_Left, GlyphType.Normal), HintSeparator.Slash, (ActionId.Change_Player, GlyphType.Normal));

    /// For moves with the stick held up or down.
    static Hint PressWithStick(string name, GlyphType way, int action) => Both(name, (ActionId.Move_Vertical, way), HintSeparator.Plus, (action, GlyphType.Normal));

    static Hint WithPicture(Hint hint, string art, float size = 52, HintImagePosition place = HintImagePosition.Center)
    {
        (hint.imageType, hint.imageSprite, hint.spriteSize, hint.imagePosition, hint.imageSeparatorSize) =
            (HintImageType.Image, Drawings.ArtAlone(art), size, place, StoryHud.HintGap);
        return hint;
    }

    static Hint WithMotion(Hint hint, string hero, string motion)
    {
        var figure = Template(hero).ShowsOnCanvas(hero, motion).Get<SkeletonGraphic>();
        (hint.imageType, hint.skeletonDataAsset, hint.skeletonMaterial, hint.startingAnimation) =
            (HintImageType.AnimatedImage, figure.skeleton, figure.SharedMaterial, motion);
        (hint.animScale, hint.imageSeparatorSize) = (0.3f, StoryHud.HintGap);
        return hint;
    }
}
