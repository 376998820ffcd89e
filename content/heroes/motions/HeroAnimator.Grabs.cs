/*
 * Adds the states for three situations: the hero grabs something, is grabbed himself, or hangs
 * from and climbs over parts of the level. AddGrabs starts from the states in `grounded`, so
 * AddGroundStates must have run before it. AddTurn serves whatever state the hero can turn round
 * in, and AddClimbing takes its obstacle states from the list in SharedMotions.
 */
namespace Brondelix.Content.Puppets;

// Holding things and friends, being held, and holding on to the level.
public partial class HeroAnimator
{
    const string CatchSound = "EVT_PlayerGrabCorner";

    void AddGrabs()
    {
        AddParameters(switches: ["Grabbing", "GrabTarget", "Grab_Project", "Grab_Run", "Grab_Kill"], triggers: ["Grab_Loose"]);
        AnimatorState reach = State("Grab", "Grab"), lift = State("GrabSuccess", "Grab"), hold = State("GrabIdle", "Grab"),
            charge = Striding("GrabRun", "Grab");
        var turn = AddTurn(hold, "Grab");
        foreach (var standing in grounded) standing.To("Grab").When("Grabbing");
        foreach (var laden in new[] { lift, hold, turn, charge })
        {
            laden.To("Grab_Project").When("Grab_Project");
            laden.To("GrabKill").When("Grab_Kill");
            // He lets go on the trigger or when Grabbing goes off. Throw and kill are added
            // before, so they win if Grabbing goes off at the same moment.
            laden.To("Grab_Loose").When("Grab_Loose");
            laden.To("Grab_Loose").When("Grabbing", false);
            // The charge is left out because it would otherwise lead into itself for as long as
            // Grab_Run is on.
            if (laden != charge) laden.To("GrabRun").When("Grab_Run");
        }
        lift.To("GrabIdle").AtEnd();
        charge.To("GrabIdle").When("Grab_Run", false);
        var hurl = State("Grab_Project", "Grab");
        // The second condition lets the throw play: with Grabbing still on, he would otherwise
        // reach out again as soon as the throw began.
        hurl.To("Grab").When("Grabbing").When("Grab_Project", false);       // grabs the next thing at once
        foreach (var last in new[] { reach, hurl, State("GrabKill", "Grab"), State("Grab_Loose", "Grab") }) AddReturnToMovement(last);
    }

    /// Adds a state in which the hero turns round. It shows the same clip as `busy`, and leads back to `busy` at once.
    AnimatorState AddTurn(AnimatorState busy, string tag)
    {
        // The turn gets none of the other exits of `busy`, so callers have to list it beside
        // `busy` when they add theirs.
        var turn = State(busy.name + "Turn", tag, busy.clips[0].clip.Name).Calls("FlipCharacter");
        busy.To(turn.name).When("Uturn");
        turn.To(busy.name).AtEnd(0.05f);
        return turn;
    }

    void AddBeingGrabbed()
    {
        AddParameters(switches: ["Grabbed", "Grabbed_Run", "Grabbed_Kill", "Thrown"], triggers: ["Grabbed_Loose", "InputDone"]);
        AnimatorState carried = State("Grabbed", "Grabbed"), thrown = State("Grabbed_Thrown", "Thrown"),
            clutched = State("GrabbedInputNeeded", "GrabbedInputNeeded"), wriggle = State("Wriggle", "GrabbedInputNeeded");
        // While Thrown is on, neither way of coming loose applies, so a thrown hero doesn't slip
        // into an ordinary fall.
        carried.To("Fall").When("Grabbed_Loose").When("Thrown", false);
        carried.To("Fall").When("Grabbed", false).When("Thrown", false);
        thrown.To("Landing").When("Thrown", false).When("IsGrounded");
        thrown.To("Fall").When("Thrown", false);
        // Wriggle leads to itself as well, so each further input starts the wriggling afresh;
        // without input, it ends in waiting again.
        foreach (var state in new[] { clutched, wriggle }) state.To("Wriggle").When("InputDone");
        wriggle.To("GrabbedInputNeeded").AtEnd();
        AddReturnToMovement(State("GrabbedInputNeeded_Liberation", "GrabbedInputNeeded_Liberation", "Liberation"));
    }

    void AddClimbing()
    {
        AddParameters(floats: ["ObstacleIndex"], switches: ["GrabCorner", "ClimbCorner"], triggers: ["ObstacleAnim"]);
        var climb = layer.State("GrabCornerClimb", Clip("GrabCornerClimb")).Calls("Sound", 0, CatchSound);   // the clip moves him up, but only while `PlayerState_GrabCorner` lets it
        climb.To("Run").When("GrabCorner", false).When("Horizontal", Compare.Above, RunStickTilt);
        climb.To("Idle").When("GrabCorner", false);
        climb.To("Idle").AtEnd();
        // The sound belongs to the catch alone. Hanging shows the same clip without it, so neither
        // the loop nor the way back from a turn repeats the sound.
        AnimatorState caught = State("GrabHandle").Calls("Sound", 0, CatchSound), hanging = State("Hanging", clip: "GrabHandle");
        caught.To("Hanging").AtEnd(0.05f);
        foreach (var state in new[] { caught, hanging, AddTurn(hanging, "Uturn") }) state.To("Fall").When("GrabCorner", false);
        for (int i = 0; i < SharedMotions.Obstacles.Length; i++)
        {
            var vault = AddReturnToMovement(WithRootMotion(State(SharedMotions.Obstacles[i].name, "Obstacles")), from: 1);
            // The place in Obstacles is the value of ObstacleIndex: 0 is ObstacleLittle, 3 is
            // ObstacleGap. Reordering that list changes which vault a number starts.
            layer.FromAny(vault.name).When("ObstacleAnim").When("ObstacleIndex", Compare.Equal, i);
        }
    }
}
