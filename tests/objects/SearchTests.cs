public class SearchTests : GameTest
{
    interface ILamp;
    class Lamp : Behaviour, ILamp;

    [Fact]
    public void SearchesGoDepthFirstFromTheObjectItself()
    {
        var root = new SceneObject("root");
        var left = new SceneObject("left", root.Transform);
        var deep = new SceneObject("deep", left.Transform).Add<Lamp>();
        var right = new SceneObject("right", root.Transform).Add<Lamp>();
        left.Active = false;
        Assert.Same(right, root.GetBelow<ILamp>());
        Assert.Same(deep, root.GetBelow<ILamp>(inactiveToo: true));
        var own = root.Add<Lamp>();
        own.Enabled = false;
        Assert.Equal([own, deep, right], root.GetAllBelow<Lamp>(true));
        Assert.Same(own, deep.GetAbove<Lamp>() == deep ? own : null);
        Assert.Equal([own, right], Scenes.FindAll<Lamp>());
    }

    [Fact]
    public void SearchesByTagFindActiveObjectsOldestFirst()
    {
        var old = new SceneObject("old") { Tag = "Door" };
        var young = new SceneObject("young") { Tag = "Door" };
        new SceneObject("hidden") { Tag = "Door", Active = false };
        young.Transform.SetAsFirstSibling();
        var found = new List<SceneObject>();
        Scenes.FindTagged("Door", found);
        Assert.Equal([old, young], found);
    }
}
