using Xunit.Abstractions;
using static Brondelix.Engine.PadElement;

/// Four players with endless power press random buttons, are beaten and are interrupted by scenes.
/// FORMS_MINUTES sets how long, FORMS_SEED the random numbers.
public class RandomChanges(ITestOutputHelper output) : RosterTest
{
    const float Tick = 0.1f, LongestPhase = 2.5f, LongestForm = 12;        // seconds

    static readonly PadElement[] buttons = [South, South, DpadLeft, DpadRight, DpadRight, West, West, East, North, LeftShoulder, RightShoulder, RightTrigger, RightTrigger, RightTrigger];

    readonly Dice dice = new(Setting("FORMS_SEED", 6));
    readonly Dictionary<TransformationManager, (float phase, float form)> since = new();

    static int Setting(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out int value) ? value : usual;

    [Fact]
    public void NobodyIsLeftHalfTransformed()
    {
        foreach (var power in new[] { SkillType.powerUpRasko, SkillType.powerUpYestin, SkillType.powerUpBorrak, SkillType.powerUpPellwin }) SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(power, 2);
        Join(1, 2, 3);
        int changes = 0;
        EventManager.AddListener(CustomMessage.PlayerTransform, change => changes += change is ChangeController ? 1 : 0);
        for (float time = 0; time < Setting("FORMS_MINUTES", 2) * 60; time += Tick)
        {
            for (int player = 0; player < 4; player++) Act(player);
            if (dice.Chance(0.004f)) CinematicManager.StartFastCinematic(dice.Chance(0.5f), canSkip: false);
            else if (CinematicManager.isInCinematic && dice.Chance(0.1f)) CinematicManager.EffectiveEndCine();
            if (PauseManager.IsPaused) PlayerUI.Current.PauseUnPause();
            Wait(Tick);
            Check(time);
        }
        output.WriteLine($"{changes} bodies were swapped");
        Assert.True(changes > 20);
    }

    void Act(int player)
    {
        if (Lives(player))
        {
            if (HeroOf(player).Is(out var hero) && !hero.isTransformation) hero.FightP.CurrentPowerUpRessource = 100;
            if (dice.Chance(0.004f)) Beat(player);
        }
        foreach (var button in buttons) pads[player].Release(button);
        if (dice.Chance(0.6f)) pads[player].Press(buttons[dice.Int(0, buttons.Length)]);
    }

    void Check(float time)
    {
        foreach (var forms in Scenes.FindAll<TransformationManager>())
        {
            if (forms.Hero == null) continue;
            var (phase, form) = since.GetValueOrDefault(forms);
            phase = forms.IsInTransitionTransform_In || forms.IsInTransitionTransform_Out ? phase + Tick : 0;
            form = forms.IsTransformed && !CinematicManager.isInCinematic ? form + Tick : 0;
            since[forms] = (phase, form);
            int seen = forms.Controllers.Count(body => !body.Invisible && body.Object.ActiveInHierarchy);
            Assert.True(phase < 2 * LongestPhase && form < LongestForm && (seen <= 1 || CinematicManager.isInCinematic), $"{forms.Name} at {time:0.0} s: {phase:0.0} s in a change, {form:0.0} s in a form, {seen} bodies; "
                + string.Join(", ", forms.Controllers.Select(body => $"{body.Name} {body.Invisible} {body.IsDead} {body.Enabled} {body.stateMachine.GetLowestActiveStateTag()} {body.Animator.State().Name}")));
        }
        Assert.Equal(Living.Count, Living.Select(hero => hero.playerIdInputs).Distinct().Count());
    }
}
