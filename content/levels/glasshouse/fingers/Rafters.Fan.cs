using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Long Fingers takes Yestin's fan. Without it she doesn't move a step, whoever plays her.
public sealed partial class Rafters
{
    const float RobberyX = 112, RafterHeight = 28;

    ToggleActivable stolenToggle, returnedToggle;
    SwitchCondition isYestinPlayed;
    SwitchCondition isPartyFull;                    // on with four heroes in play, even computer-played ones: the fan isn't stolen then, because Yestin's player would have no other hero to play

    void HerFan()
    {
        (stolenToggle, returnedToggle) = (Place("Fan stolen").Add<ToggleActivable>(), Place("Fan returned").Add<ToggleActivable>());
        isYestinPlayed = Players(1, PlayerPrefabType.Yestin);
        isPartyFull = Players(4, PlayerPrefabType.None).Tuned(c => c.wholeParty = true);
        When(HeroPassed(RobberyX - 12)).Unless(isPartyFull).Then(stolenToggle, stays: true);

        var rule = Place("She stays behind")
            .With<SpecialRuleHolder>(h =>
                (h.rule, h.parameters) = (SpecialRules.RuleType.BlockPlayersRule, RuleValues.Blocking(PlayerPrefabType.Yestin)))
            .SwitchedOn();
        When(stolenToggle.IsOn()).Unless(returnedToggle.IsOn()).Unless(isPartyFull).Then(rule);
        When(stolenToggle.IsOn(), isYestinPlayed).Unless(returnedToggle.IsOn()).Unless(isPartyFull)
            .Then(Place("Her player goes on")
                .Add<UnspawnActivable>(u =>
                    (u.unspawnAction, u.references) = (UnspawnActivable.UnspawnAction.Destroy, [isYestinPlayed.Get<PlayersReference>()])),
                after: 0.2f);

        var waits = Put(Template("Yestin waits").Child("Her", o => o.At(0, 0, 0.3f).Scaled(-1, 1).Shows("Yestin")), RobberyX, RafterHeight);
        When(Place("Always").Add<ToggleActivableSwitchCondition>(c => c.needToBeDeactivated = [stolenToggle])).Unless(isYestinPlayed).Then(waits.SwitchedOn());
        var robbed =
            Put(Template("Yestin robbed")
                .Child("Her", o => o.At(0, 0, 0.3f).Scaled(-0.54f, 0.54f).Drawn(ArtFolder + "yestin-robbed").Sways(degrees: 1.5f, seconds: 1.6f)), RobberyX,
                RafterHeight);
        When(stolenToggle.IsOn()).Unless(returnedToggle.IsOn()).Unless(isPartyFull).Then(robbed.SwitchedOn());

        // the shadow waits until all is said
        var seen = When(Reached(Zone("Theft", RobberyX - 10, RafterHeight + 6, 6, 16))).Unless(isPartyFull);
        var haunts = Place("It haunts on").Add<EnableActivable>(e => (e.references, e.startActive) = ([shadows[0].Object], true));
        seen.Then(Put(FanSnatcher(), RobberyX + 1, RafterHeight).SwitchedOn(), stays: true).ThenOff(haunts, stays: true)
            .Then(Dialogs.Play(Dialogs.Fan), after: 0.8f, stays: true).Then(haunts, after: 7, stays: true);
    }

    // A pair of tongs comes down, closes on Yestin's fan and takes it away.
    static SceneObject FanSnatcher() => Template("They take her fan").Child("Arm", arm =>
    {
        for (int i = 0; i < 12; i++) arm.Child("Ring", o => o.At(0, 20.4f + 4.2f * i, 0.01f).Turned(90).Drawn(ArtFolder + "tongs-arm"));
        arm.At(0, 70, -0.3f).Child("Open", o => o.Drawn(ArtFolder + "tongs-open")).Child("Shut", o => o.Drawn(ArtFolder + "tongs").Off())
            .Child("Fan", o => o.At(0, 3, 0.02f).Drawn(ArtFolder + "lost-fan").WithWords("Borrowed", 0, -6.25f, 2.8f, 0.8f, "#8a3a4c", angle: -7).Off());
    }).Plays(new ObjectClip("Take", 3).Place("Arm", (0, 0, 70), (0.15f, 0, 6), (0.6f, 0, 7), (0.7f, 0, 5), (1.6f, 0, 90), (3, 0, 90))
        .Switch("Arm/Open", (0, true), (0.15f, false)).Switch("Arm/Shut", (0, false), (0.15f, true)).Switch("Arm/Fan", (0, false), (0.15f, true)));

    // Once Long Fingers is beaten, Yestin stands at the counter, fanning herself.
    void FanReturned()
    {
        arena.Won.Then(returnedToggle, stays: true);
        var fans = Put(Template("Yestin fans herself").Child("Her", o => o.At(0, 0, 0.3f).Shows("Yestin", "Pleased")), 840, LowHeight);
        When(stolenToggle.IsOn(), returnedToggle.IsOn()).Unless(isPartyFull).Unless(isYestinPlayed).Then(fans.SwitchedOn());
    }

    static PlayerCountSwitchCondition Players(int atLeast, PlayerPrefabType who) => Place("Players").With<PlayersReference>(p => p.playerPrefabType = who)
        .Add<PlayerCountSwitchCondition>(c => (c.valueNeeded, c.conditionType, c.friendsToo) = (atLeast, TavikMath.FloatConditionType.SuperiorOrEquals, true));
}
