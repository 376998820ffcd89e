namespace Brondelix.Content;

// Stations that show how a switch combines conditions, negates them, toggles and waits.
public sealed partial class LogicYard
{
    Action[] SwitchStations => [OnePlate, Connectors, Negation, Toggling, Delays, Memory];

    void OnePlate()
    {
        float x = Station(32, "Plate", "stand on it");
        When(Plate(x + 12)).Then(Lamp(x + 12));
    }

    void Connectors()
    {
        float x = Station(40, "Two plates", "stand between");
        SwitchCondition[] plates = [Plate(x + 12), Plate(x + 18.4f)];
        foreach (var connector in Enum.GetValues<Switch.LogicalConnector>())
        {
            float at = x + 8 + 7 * (int)connector;
            When(plates).Tuned(s => s.logicalConnector = connector).Then(Lamp(at));
            Caption(at, 10, connector.ToString());
        }
    }

    void Negation()
    {
        float x = Station(32, "Not", "put it out");
        var lamp = Lamp(x + 12);
        When().Unless(Plate(x + 12)).Then(lamp);
    }

    void Toggling()
    {
        float x = Station(32, "Toggle", "on, then off");
        When(Plate(x + 12)).Tuned(s => s.toggle = true).Then(Lamp(x + 12));
    }

    void Delays()
    {
        float x = Station(40, "Delays", "stay a while");
        When(Plate(x + 12)).Then(Lamp(x + 8)).Then(Lamp(x + 15), after: 0.4f).Then(Lamp(x + 22), after: 0.4f);
    }

    void Memory()
    {
        float x = Station(44, "Memory", "visit both");
        ToggleActivable Visited(float at) => At("Visited", at).Add<ToggleActivable>(t => When(Plate(at)).Then(t, stays: true));
        When(At("Both", x).Add<ToggleActivableSwitchCondition>(c => c.needToBeActivated = [Visited(x + 10), Visited(x + 26)])).Then(Lamp(x + 18));
    }
}
