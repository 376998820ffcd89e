namespace Brondelix.Engine;

/// The last work of a frame: what is in view, and the picture.
internal sealed class Drawing : EngineSystem
{
    static readonly List<Component> passes = new();

    public override void Look()
    {
        Cameras.Sort();
        Visibility.Update();
        SphereWatch.UpdateAll();
        var painter = Painter.Current;
        painter.BeginFrame();
        for (int i = 0; i < Cameras.All.Count; i++) Draw(Cameras.All[i]);
        painter.BeginOverScreen();
        Visibility.DrawOverScreen(painter);
        painter.EndFrame();
        DebugLines.EndFrame();
        Picture.DropUnused();
    }

    public static void Draw(Camera camera)
    {
        Tell(camera, static each => each.OnBeforeDraw());
        var painter = Painter.Current;
        var components = camera.Object.components;
        int first = passes.Count;
        for (int i = 0; i < components.Count; i++)
            if (components[i].IsOn && (components[i].Hooks.Has & Hooks.Picture) != 0) passes.Add(components[i]);

        if (passes.Count == first) Paint(camera, painter, camera.Target, camera.view);
        else
        {
            var size = camera.view.Size * camera.Target.Size;
            var picture = Picture.Borrow(Math.Max(1, (int)size.X), Math.Max(1, (int)size.Y), camera.Target.HalfFloats);
            if (camera.clear == CameraClear.Nothing) painter.Pass(camera.Target, picture, Material.Copy);
            Paint(camera, painter, picture, new(0, 0, 1, 1));
            for (int i = first; i < passes.Count; i++) picture = PassOn(passes[i], picture);
            painter.Pass(picture, camera.Target, Material.Copy, camera.view);
            Picture.Return(picture);
            passes.RemoveRange(first, passes.Count - first);
        }
        Tell(camera, static each => each.OnAfterDraw());
    }

    static void Paint(Camera camera, Painter painter, Picture into, Rect area)
    {
        painter.Begin(camera, into, area);
        Visibility.Draw(camera, painter);
        DebugLines.Draw(camera, painter);
        painter.End();
    }

    static Picture PassOn(Component component, Picture source)
    {
        var target = Picture.Borrow(source.Width, source.Height, source.HalfFloats);
        var before = Running.Enter(component);
        try
        {
            component.OnPicture(source, target);
            (source, target) = (target, source);
        }
        catch (Exception error) { Log.Exception(error, component); }
        finally { Running.Leave(before); }
        Picture.Return(target);
        return source;
    }

    static void Tell(Camera camera, Action<Component> hook)
    {
        var components = camera.Object.components;
        for (int i = 0; i < components.Count; i++)
            if (components[i].IsOn && (components[i].Hooks.Has & Hooks.Draw) != 0) Life.Call(components[i], hook);
    }
}
