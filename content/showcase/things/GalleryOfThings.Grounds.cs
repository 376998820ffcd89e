namespace Brondelix.Content;

// The stations of what carries, throws, hurts and breaks.
public sealed partial class GalleryOfThings
{
    Action[] GroundStations => [CrateAndApple];

    void CrateAndApple()
    {
        float x = Station(70, "Crate, apple", "strike, lift, throw");
        Put(Props.Crate(), x + 8, Props.Radius);
        Put(Props.Apple(), x + 20, Props.Radius);
        Put(Dummy.Make(), x + 40);
    }
}
