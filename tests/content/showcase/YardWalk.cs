using System.Runtime.CompilerServices;

/// A hero goes from station to station of a yard, and tries them.
public abstract class YardWalk : PlayTest
{
    protected const float Plate = 10;           // units from a station's start to its bell or plate

    protected readonly YardGuide guide;
    protected Vector2 station;

    protected static Custom2DController Hero => PlayerNetSpawner.SpawnedPlayers[0];
    protected Vector2 At => Hero.GetRigidPosition() - station;

    protected YardWalk(string yard)
    {
        GlobalParam.GlobalGameParam = null;     // makes the scene load the game's settings and effects itself
        Scenes.Load(yard);
        guide = Scenes.FindFirst<YardGuide>();
        Assert.True(GameLoop.RunUntil(() => PlayerNetSpawner.SpawnedPlayers.Count > 0, 5));
        GameLoop.RunFor(1.5);
    }

    protected void GoTo(string name)
    {
        int index = Array.IndexOf(guide.names, name);
        guide.GoTo(index);
        station = guide.stations[index];
        GameLoop.RunFor(0.1);
    }

    protected void Put(float x, float y = 0) => Hero.SetPosition((station + new Vector2(x, y)).WithZ(0));

    protected void StepOn()
    {
        Put(Plate);
        GameLoop.RunFor(0.2);
    }

    /// Returns the first component of this type to the right of the station's sign. With `name`, its object must have this name.
    protected T Next<T>(string name = null) where T : Component => Scenes.FindAll<T>(inactiveToo: true)
        .Where(each => each.Transform.Position.X > station.X && (name == null || each.Name == name) && each.Object != Hero.Object).MinBy(each => each.Transform.Position.X);

    protected float HeightOf(Component thing) => thing.Transform.Position.Y - station.Y;

    protected static void AssertSoon(Func<bool> happened, float within = 2, [CallerArgumentExpression(nameof(happened))] string what = "") =>
        Assert.True(GameLoop.RunUntil(happened, within), what);
}
