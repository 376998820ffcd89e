namespace Brondelix.Engine;

/// Near the end of each frame, finds out what is in view and draws it.
internal sealed class DrawingSystem : EngineSystem
{
    static readonly List<Component> passes = new();

    public override void Render()
    {
        Cameras.Sort();
        Visibility.Update();
        SphereVisibility.UpdateAll();
        if (GameLoop.IsFrameDrawn) DrawAll();
        DebugLines.EndFrame();
        Picture.DropUnused();
    }

    static void DrawAll()
    {
        var painter = Painter.Current;
        painter.BeginFrame();
        for (int i = 0; i < Cameras.All.Count; i++) Draw(Cameras.All[i]);
        painter.BeginOverlay();
        Visibility.DrawOverScreen(painter);
        painter.EndFrame();
    }

    public static void Draw(Camera camera)
    {
        CallHook(camera, static each => each.OnBeforeDraw());
        var painter = Painter.Current;
        var components = camera.Object.components;
        int first = passes.Count;
        for (int i = 0; i < components.Count; i++)
            if (components[i].IsOn && (components[i].TypeInfo.OverriddenHooks & Hooks.Picture) != 0) passes.Add(components[i]);

        if (passes.Count == first)
        {
            if (camera.backdrop != null) painter.RunPass(camera.backdrop, camera.Target, Material.Copy, camera.view);
            Paint(camera, painter, camera.Target, camera.view);
        }
        else PaintWithPasses(camera, painter, first);
        CallHook(camera, static each => each.OnAfterDraw());
    }

    // Draws what the camera sees, then runs the full-screen passes on it. If the camera fills its target, the last pass writes straight into that.
    // A backdrop of the same size is painted over, because a copy would cost a weak graphics card half a millisecond.
    static void PaintWithPasses(Camera camera, Painter painter, int first)
    {
        var target = camera.Target;
        bool fillsTarget = camera.view == new Rect(0, 0, 1, 1);
        var size = Vector2.Max(camera.view.Size * target.Size, Vector2.One);
        var (width, height, backdrop) = ((int)size.X, (int)size.Y, camera.backdrop);
        bool paintsOver = backdrop != null && (backdrop.Width, backdrop.Height, backdrop.HasHalfFloats) == (width, height, target.HasHalfFloats);
        var picture = paintsOver ? backdrop! : Picture.Borrow(width, height, target.HasHalfFloats);
        if (backdrop != null && !paintsOver) painter.RunPass(backdrop, picture, Material.Copy);
        else if (backdrop == null && camera.clear == CameraClear.Nothing) painter.RunPass(target, picture, Material.Copy);
        Paint(camera, painter, picture, new(0, 0, 1, 1));
        for (int i = first; i < passes.Count; i++)
        {
            var next = fillsTarget && i == passes.Count - 1 ? target : Picture.Borrow(picture.Width, picture.Height, picture.HasHalfFloats);
            bool isPassed = RunPass(passes[i], picture, next);
            if (!isPassed && next == target) break;
            GiveBack(isPassed ? picture : next);
            if (isPassed) picture = next;
        }
        passes.RemoveRange(first, passes.Count - first);
        if (picture == target) return;
        painter.RunPass(picture, target, Material.Copy, camera.view);
        GiveBack(picture);

        void GiveBack(Picture used)
        {
            if (used != backdrop) Picture.Return(used);
        }
    }

    static void Paint(Camera camera, Painter painter, Picture into, Rect area)
    {
        painter.Begin(camera, into, area);
        Visibility.Draw(camera, painter);
        DebugLines.Draw(camera, painter);
        painter.End();
    }

    // Runs one full-screen pass. Returns false if it failed; then the source picture is used.
    static bool RunPass(Component component, Picture source, Picture target)
    {
        var before = HookContext.Enter(component);
        try
        {
            component.OnPicture(source, target);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error, component);
            return false;
        }
        finally { HookContext.Leave(before); }
    }

    static void CallHook(Camera camera, Action<Component> hook)
    {
        var components = camera.Object.components;
        for (int i = 0; i < components.Count; i++)
            if (components[i].IsOn && (components[i].TypeInfo.OverriddenHooks & Hooks.Draw) != 0) Life.Call(components[i], hook);
    }
}
