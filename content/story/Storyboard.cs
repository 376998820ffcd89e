namespace Brondelix.Content;

/// A cutscene, written as you would tell it. Between two times, a thing moves from where it was to its new place; at a single time,
/// it jumps there: `story.At(2, 3.5f).Move(hat, new(4, -2)); story.At(3.5f).Hide(lantern).Sound("Puff");`
/// Each thing's times must be in order.
public sealed class Storyboard
{
    const float Picture = 96;                       // units that the screen is wide at the depth of the heroes

    public SceneObject Object { get; }
    public Cutscene Cutscene { get; }
    public Camera Camera { get; }

    /// The cutscene has a camera of its own. Whatever starts the cutscene switches to that camera.
    public Storyboard(string name, float seconds)
    {
        Object = Place(name);
        Cutscene = Object.Put<Cutscene>(c => c.length = seconds);
        Camera = LevelCamera.Eye(new SceneObject("Camera", Object.Transform).At(0, 0, Plane.CameraZ)).Tuned(c => c.Enabled = false);
    }

    /// Plays whenever a hero steps into the zone or, without a zone, when a switch starts it.
    /// The game's own camera takes `there` seconds to get there, and `back` seconds to return.
    public CinematicZoneTrigger Told(float there = 1.5f, float back = 1.5f, SceneObject zone = null) => (zone == null ? Object : zone)
        .Put<CinematicZoneTrigger>(t =>
        (t.cinematicToLaunch, t.cinematicCameraStart, t.transitionInTime, t.transitionOutTime, t.triggerOnlyOnce) = (Cutscene, Camera, there, back, false));

    public Moment At(float time) => At(time, time);

    public Moment At(float from, float until) =>
        until <= Cutscene.length ? new(this, from, until) : throw new ContentException($"\"{Object.Name}\" is over at {Cutscene.length} s, before {until} s");

    public sealed class Moment(Storyboard story, float from, float until)
    {
        /// The middle of the view, and its width in units: a smaller one is closer.
        public Moment Look(Vector2 middle, float width = Picture, Ease ease = Ease.Flow)
        {
            var camera = story.Camera.Object;
            Lead(camera, TrackKind.Depth, new(Plane.CameraZ * width / Picture, 0, 0, 0), ease);
            return Move(camera, middle, ease);
        }

        /// Moves a thing to a place within its parent.
        public Moment Move(SceneObject thing, Vector2 place, Ease ease = Ease.Flow) => Lead(thing, TrackKind.Place, new(place, 0, 0), ease);

        /// Moves a thing on by this many units.
        public Moment Push(SceneObject thing, Vector2 way, Ease ease = Ease.Flow) =>
            Lead(thing, TrackKind.Place, story.TrackOf(thing, TrackKind.Place).Last + new Vector4(way, 0, 0), ease);

        /// Turns a thing to an angle in degrees.
        public Moment Turn(SceneObject thing, float degrees, Ease ease = Ease.Flow) => Lead(thing, TrackKind.Turn, new(degrees, 0, 0, 0), ease);

        /// Scales a thing to this many times its present size.
        public Moment Grow(SceneObject thing, float times, Ease ease = Ease.Flow) =>
            Lead(thing, TrackKind.Scale, story.TrackOf(thing, TrackKind.Scale).Last * times, ease);

        public Moment Tint(SceneObject thing, Color color, Ease ease = Ease.Linear) => Lead(thing, TrackKind.Tint, color, ease);

        /// Fades a drawing to this alpha, 0 to 1.
        public Moment Fade(SceneObject thing, float alpha, Ease ease = Ease.Linear) =>
            Lead(thing, TrackKind.Tint, story.TrackOf(thing, TrackKind.Tint).Last with { W = alpha }, ease);

        public Moment Show(params SceneObject[] things) => Switch(things, 1);
        public Moment Hide(params SceneObject[] things) => Switch(things, 0);

        /// Plays a state of the animator that `who` has on or below it.
        public Moment Play(SceneObject who, string state, float fade = 0.1f)
        {
            var animator = who.GetBelow<Animator>(inactiveToo: true);
            if (animator == null || !animator.graph.layers.Exists(layer => layer.states.Exists(each => each.name == state)))
                throw new ContentException($"\"{who.Name}\" knows no \"{state}\", which \"{story.Object.Name}\" wants at {from} s");
            return Happen<CutsceneState>(e => (e.animator, e.state, e.fade) = (animator, state, fade));
        }

        public Moment Sound(string sound, SceneObject on = null) => Happen<CutsceneSound>(e => (e.sound, e.on) = (sound, on));

        /// Plays a dialog. The scene waits until it is over, unless `waits` is false.
        public Moment Say(string dialog, bool waits = true) =>
            Happen<CineEvent_Dialog_Actor>(e =>
                (e.dialogName, e.pauseCutscene, e.durationBeforeContinue) = (Dialogs.LinesOf(dialog), waits, Dialogs.LineStays));

        public Moment Then(params Activable[] activables) => Happen<CineEvent_ActivableAction_Actor>(e => e.toActivate = activables);

        /// The heroes run to this place, one behind the other, and look to the right (1) or left (-1).
        public Moment Gather(Vector2 place, float facing = 1) => Happen<CineEvent_PlayerAction_Actor>(e => e.Object.Put<Cinematic_PlayerAction>(a =>
        {
            a.target = new SceneObject("Goal", a.Transform).At(place.X, place.Y).Transform;
            (a.directionAtEnd, a.offsetToApplyPerPlayer) = (facing, new(-5 * facing, 0));
        }));

        public Moment Happen<T>(Action<T> set) where T : CutsceneEvent, new()
        {
            new SceneObject($"{from} s", story.Object.Transform).With(set).Get<T>().time = from;
            return this;
        }

        Moment Switch(SceneObject[] things, float value)
        {
            foreach (var thing in things)
            {
                var track = story.TrackOf(thing, TrackKind.Switch);
                // things that a switch shows only in play are still off while the scene is written
                if (value == 0 && from > 0 && track.Last.X == 0)
                    throw new ContentException($"At {from} s \"{thing.Name}\" is hidden in \"{story.Object.Name}\" already: show it when the scene begins");
                track.Lead(from, from, new(value, 0, 0, 0), Ease.Hold);
            }
            return this;
        }

        Moment Lead(SceneObject thing, TrackKind kind, Vector4 to, Ease ease)
        {
            var track = story.TrackOf(thing, kind);
            if (from < track.LastTime)
                throw new ContentException($"At {from} s \"{thing.Name}\" is still on its way in \"{story.Object.Name}\", until {track.LastTime} s");
            track.Lead(from, until, to, ease);
            return this;
        }
    }

    CutsceneTrack TrackOf(SceneObject thing, TrackKind kind)
    {
        if (Cutscene.tracks.Find(each => each.target == thing && each.keys.kind == kind) is { } known) return known;
        var track = new CutsceneTrack { target = thing, keys = new() { kind = kind } };
        if (!track.CanMove) throw new ContentException($"\"{thing.Name}\" has no colour that \"{Object.Name}\" could change");
        Cutscene.tracks.Add(track);
        return track;
    }
}
