using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// The stations of the switch itself.
public sealed partial class LogicYard
{
    Action[] SwitchStations => [OnePlate];

    void OnePlate()
    {
        float x = Station(36, "Plate", "stand on it");
        When(Plate(x + 12)).Then(Lamp(x + 12));
    }
}
