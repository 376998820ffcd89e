namespace Brondelix.Content;

// The stations of powers. A jar of jam at each fills the gauge.
public sealed partial class FightYard
{
    void Powers()
    {
        float x = Well(Station(80, "Powers", "I: Rasko, Yestin"));
        foreach (float ahead in new[] { 16, 23, 30 }) Put(Dummy.Make(), x + ahead);
        Put(Dummy.Make(EnemySizeType.big), x + 44);
    }

    void Humming()
    {
        float x = Well(Station(90, "Humming", "hold I: Borrak"));
        Put(Dummy.Make().Ramming(), x + 22);
        Put(Dummy.Make().Throwing(Shots.Berry), x + 44);
    }

    float Well(float x)
    {
        back.Put("things/glow", X(x + 2), Y(2), 0.8f);
        back.Put("things/jam", X(x + 2), Y(0), 0.4f).With<PowerWell>();
        return x;
    }
}
