public class SceneTests : GameTest
{
    [Fact]
    public void NewObjectsJoinTheSceneOfTheHookThatMakesThem()
    {
        Scenes.Make("First");
        var second = Scenes.Make("Second");
        Scenes.Active = second;
        var inSecond = new SceneObject().Add<Diary>();
        var keeper = new SceneObject().Add<Diary>();
        Scenes.KeepForever(keeper.Object);
        Scenes.Active = Scenes.Find("first");
        SceneObject fromSecond = null, fromKeeper = null;
        inSecond.acts["frame"] = () => fromSecond = new SceneObject();
        keeper.acts["frame"] = () => fromKeeper = new SceneObject();
        GameLoop.RunFrames(1);
        Assert.Same(second, fromSecond.Scene);
        Assert.Equal("First", fromKeeper.Scene.Name);
        Scenes.Unload(second);
        Assert.True(inSecond == null && keeper != null);
    }

    [Fact]
    public void NoHookRunsOnATemplateButItCanBeSearchedAndWritten()
    {
        var template = SceneObject.Template("door");
        var diary = new SceneObject("handle", template.Transform).Add<Diary>();
        template.Active = false;
        template.Active = true;
        GameLoop.RunFrames(1);
        Assert.Same(diary, template.GetBelow<Diary>());
        Assert.Equal("", diary.Told);
        Assert.Equal("", template.Scene.Name);
        Assert.Empty(template.Scene.Roots);
    }

    static int changes;

    [Fact]
    public void AResetPutsStaticFieldsAndCollectionsBack()
    {
        Scenes.ActiveChanged += (_, _) => changes++;
        Scenes.Make("Old");
        new SceneObject().Add<Diary>();
        App.Reset();
        Scenes.Make("New");
        Assert.Equal("New", Assert.Single(Scenes.All).Name);
        Assert.Equal(1, changes);
        Assert.Empty(Scenes.FindAll<Diary>());
    }
}
