using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;
using static Brondelix.Content.Scripting;

public class ScriptMistakes : ContentTest
{
    static ScriptMachine Pier() => AddScript(Place("Pier").With<BoxCollider>());

    static readonly Dictionary<string, Action> mistakes = new()
    {
        ["Pier: ScriptMachine.states[\"Waits\"].actions[CheckOnTrigger].collisionEnterEvent is \"Croses\", which leads nowhere"] = () => Pier().State("Waits", HeroComes("Croses")),
        ["Pier: ScriptMachine.states[\"Waits\"] continues with \"Croses\" after \"FINISHED\", but there is no such state"] = () => Pier().State("Waits").Then("Croses"),
        ["Pier: ScriptMachine.states[\"Crosses\"] is never reached"] = () => Pier().State("Waits").State("Crosses").Then("Waits"),
        ["Pier: ScriptMachine.states[\"Waits\"].actions[CheckOnTrigger].storeGameObject is the variable \"who\" of another script"] = () =>
            Pier().State("Waits", new CheckOnTrigger { options = ActionCollisionOptions.Heroes, storeGameObject = Pier().Variable<SceneObject>("who") }),
        ["Pier: ScriptMachine.states[\"Swings\"].actions[OscillatingRotation].objectToRotate is empty"] = () => Pier().State("Swings", new OscillatingRotation()),
        ["Pier: ScriptMachine.states[\"Opens\"].actions[Activate].activables[0] is empty"] = () => Pier().State("Opens", Activated((Activable)null)),
        ["Pier: ScriptMachine.states[\"Fight\"].actions[SpawnObjects].toSpawn has an entry with neither"] = () => Pier().State("Fight", new SpawnObjects { toSpawn = [new()] }),
        ["Pier: ScriptMachine.states[\"Sails\"].actions[MovePlatform].platform means \"Boat\", which has no RigidBody"] = () => Pier().State("Sails", new MovePlatform { platform = Place("Boat") }),
        ["Story: ScriptMachine.states[\"Waits\"].actions[CheckOnTrigger].Object can't be touched"] = () => AddScript(Place("Story")).State("Waits", HeroComes("Waits")),
        ["Pier: ScriptMachine.states[\"Asks\"].actions[WaitForInput].collisionOptions has no layers"] = () => Pier().State("Asks", new WaitForInput { useCollider = true }),
        ["Pier: ScriptMachine.states[\"Gives\"].actions[SpawnCoin].toSpawn is empty"] = () => Pier().State("Gives", new SpawnCoin()),
        ["Pier: ScriptMachine.states[\"Howls\"].actions[AddSpecialRule].parameters are too few"] = () => Pier().State("Howls", new AddSpecialRule { rule = SpecialRules.RuleType.OverideAbility }),
        ["Pier: ScriptMachine.states[\"Shines\"].actions[SpawnFX].fxName is \"HeartTakn\", but there is no such effect"] = () => Pier().State("Shines", new SpawnFX { fxName = "HeartTakn" }),
        ["There is no \"Frie\""] = () => Pier().State("Fight", Wave(Place("Burrow"), Place("Goal"), "Frie")),
        ["Pier: ScriptMachine.states[\"Hurry\"].actions[EditControllerProperties].properties names PlayerControllerCustom.runSped"] = () =>
            Pier().State("Hurry", new EditControllerProperties { properties = [new(typeof(PlayerControllerCustom), "runSped", 1f)] }),
    };

    public static TheoryData<string> Messages => [.. mistakes.Keys];

    [Theory, MemberData(nameof(Messages))]
    public void TheBuildStopsAndNamesObjectStateAndAction(string message) =>
        Assert.Contains(message, Assert.Throws<ContentException>(() => Build(pack => pack.Scene("Level", mistakes[message]))).Message);
}
