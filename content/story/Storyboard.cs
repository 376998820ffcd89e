namespace Brondelix.Content;

/// A cutscene, written as you would tell it. Between two times, a thing moves from where it was to its new place; at a single time,
/// it jumps there: `story.At(2, 3.5f).Move(hat, new(4, -2)); story.At(3.5f).Hide(lantern).Sound("Puff");`
/// Each thing's times must be in order.
public sealed class Storyboard
{
    const float PictureWidth = 96;                  // units that the screen is wide at the depth of the heroes

    public SceneObject Object { get; }
    public Cutscene Cutscene { get; }
    public Camera Camera { get; }

    /// The cutscene has a camera of its own. When `Trigger` starts the cutscene, the game's camera copies the view of that camera.
    public Storyboard(string name, float seconds)
    {
        Object = Place(name);
        Cutscene = Object.Add<Cutscene>(c => c.length = seconds);
        Camera = LevelCamera.AddCamera(new SceneObject("Camera", Object.Transform).At(0, 0, Plane.CameraZ)).Tuned(c => c.Enabled = false);
    }

    /// Plays whenever a hero steps into the zone or, without a zone, when a switch starts it.
    /// The game's own camera takes `there` seconds to reach the cutscene's view, and `back` seconds to return.
    public CinematicZoneTrigger Trigger(float there = 1.5f, float back = 1.5f, SceneObject zone = null) => (zone == null ? Object : zone)
        .Add<CinematicZoneTrigger>(t =>
        (t.cinematicToLaunch, t.cinematicCameraStart, t.transitionInTime, t.transitionOutTime, t.triggerOnlyOnce) = (Cutscene, Camera, there, back, false));

    public Moment At(float time) => At(time, time);

    public Moment At(float from, float until) =>
        until <= Cutscene.length ? new(this, from, until) : throw new ContentException($"\"{Object.Name}\" ends at {Cutscene.length} s, but something in it lasts until {until} s");

    public sealed class Moment(Storyboard story, float from, float until)
    {
        /// Points the camera at `middle`. `width` is how many units it shows: a smaller width is closer.
        public Moment MoveCamera(Vector2 middle, float width = PictureWidth, Ease ease = Ease.Flow)
        {
            var camera = story.Camera.Object;
            AnimateTo(camera, TrackKind.Depth, new(Plane.CameraZ * width / PictureWidth, 0, 0, 0), ease);
            return Move(camera, middle, ease);
        }

        /// Moves a thing to a place within its parent.
        public Moment Move(SceneObject thing, Vector2 place, Ease ease = Ease.Flow) => AnimateTo(thing, TrackKind.Place, new(place, 0, 0), ease);

        /// Moves a thing on by this many units.
        public Moment MoveBy(SceneObject thing, Vector2 way, Ease ease = Ease.Flow) =>
            AnimateTo(thing, TrackKind.Place, story.TrackOf(thing, TrackKind.Place).LastValue + new Vector4(way, 0, 0), ease);

        /// Turns a thing to an angle in degrees.
        public Moment Turn(SceneObject thing, float degrees, Ease ease = Ease.Flow) => AnimateTo(thing, TrackKind.Turn, new(degrees, 0, 0, 0), ease);

        /// Scales a thing to this many times its present size.
        public Moment Grow(SceneObject thing, float times, Ease ease = Ease.Flow) =>
            AnimateTo(thing, TrackKind.Scale, story.TrackOf(thing, TrackKind.Scale).LastValue * times, ease);

        public Moment Tint(SceneObject thing, Color color, Ease ease = Ease.Linear) => AnimateTo(thing, TrackKind.Tint, color, ease);

        /// Fades a drawing to this alpha, 0 to 1.
        public Moment Fade(SceneObject thing, float alpha, Ease ease = Ease.Linear) =>
            AnimateTo(thing, TrackKind.Tint, story.TrackOf(thing, TrackKind.Tint).LastValue with { W = alpha }, ease);

        public Moment Show(params SceneObject[] things) => Switch(things, 1);
        public Moment Hide(params SceneObject[] things) => Switch(things, 0);

        /// Plays a state of the animator on `who` or on one of its children.
        public Moment Play(SceneObject who, string state, float fade = 0.1f)
        {
            var animator = who.GetBelow<Animator>(inactiveToo: true);
            if (animator == null || !animator.graph.layers.Exists(layer => layer.states.Exists(each => each.name == state)))
                throw new ContentException($"\"{who.Name}\" has no animation \"{state}\", which \"{story.Object.Name}\" plays at {from} s");
            return AddEvent<CutsceneAnimation>(e => (e.animator, e.state, e.fade) = (animator, state, fade));
        }

        public Moment Sound(string sound, SceneObject on = null) => AddEvent<CutsceneSound>(e => (e.sound, e.on) = (sound, on));

        /// Plays a dialog. The scene waits until it is over, unless `waits` is false.
        public Moment Say(string dialog, bool waits = true) =>
            AddEvent<CineEvent_Dialog_Actor>(e =>
                (e.dialogName, e.pauseCutscene, e.durationBeforeContinue) = (Dialogs.LinesOf(dialog), waits, Dialogs.LineTime));

        public Moment Activate(params Activable[] activables) => AddEvent<CineEvent_ActivableAction_Actor>(e => e.toActivate = activables);

        /// The heroes run to this place and stand one behind the other, `apart` units from each other. They look to the right (1) or left (-1).
        /// Leave room for four heroes: those who can't get there are put there when the scene ends.
        public Moment GatherHeroes(Vector2 place, float facing = 1, float apart = 5) => AddEvent<CineEvent_PlayerAction_Actor>(e => e.Object.Add<Cinematic_PlayerAction>(a =>
        {
            a.target = new SceneObject("Goal", a.Transform).At(place.X, place.Y).Transform;
            (a.directionAtEnd, a.offsetToApplyPerPlayer) = (facing, new(-apart * facing, 0));
        }));

        public Moment AddEvent<T>(Action<T> set) where T : CutsceneEvent, new()
        {
            new SceneObject($"{from} s", story.Object.Transform).With(set).Get<T>().time = from;
            return this;
        }

        Moment Switch(SceneObject[] things, float value)
        {
            foreach (var thing in things)
            {
                var track = story.TrackOf(thing, TrackKind.Switch);
                // no error at 0 s: a thing that is off while the scene is written may be switched on in play before the scene begins
                if (value == 0 && from > 0 && track.LastValue.X == 0)
                    throw new ContentException($"At {from} s \"{thing.Name}\" is hidden in \"{story.Object.Name}\" already: show it when the scene begins");
                track.AddChange(from, from, new(value, 0, 0, 0), Ease.Hold);
            }
            return this;
        }

        Moment AnimateTo(SceneObject thing, TrackKind kind, Vector4 to, Ease ease)
        {
            var track = story.TrackOf(thing, kind);
            if (from < track.LastTime)
                throw new ContentException($"At {from} s \"{thing.Name}\" is still changing in \"{story.Object.Name}\", until {track.LastTime} s");
            track.AddChange(from, until, to, ease);
            return this;
        }
    }

    CutsceneTrack TrackOf(SceneObject thing, TrackKind kind)
    {
        if (Cutscene.tracks.Find(each => each.target == thing && each.keys.kind == kind) is { } known) return known;
        var track = new CutsceneTrack { target = thing, keys = new() { kind = kind } };
        if (!track.CanChange) throw new ContentException($"\"{thing.Name}\" has no colour that \"{Object.Name}\" could change");
        Cutscene.tracks.Add(track);
        return track;
    }
}
