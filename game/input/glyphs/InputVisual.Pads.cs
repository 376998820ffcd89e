// The images of the pads' buttons, for each model of pad.
public partial class InputVisual
{
    public class GlyphEntry
    {
        public enum GlyphType { Normal = 0, Positive = 1, Negative = 2, ForceButton = 3 }

        public int elementId;
        public Sprite glyph, positiveGlyph, negativeGlyph;
    }

    public class ControllerActionElementFallback
    {
        public int actionId, elementIdentifierId;
    }

    public class ControllerMapAndGlyphs
    {
        public string mapping = "";                     // name that this model of pad reports; if empty, the images are for all pads with these labels
        public PadLabels labels;
        public GlyphEntry[] glyphs = [];
    }

    public class ControllerEntry
    {
        const int NoElement = -1;

        public string name = "";
        public DeviceKind controllerType = DeviceKind.Joystick;
        public Platform platform;
        public int defaultMapIndex;                     // the model whose images are used for unknown pads
        public ControllerActionElementFallback[] ControllerMapFallback = [];        // for each action, the button shown to players without a pad
        public ControllerMapAndGlyphs[] allMapping = [];
        public bool controllerMapFold, fold;

        public Sprite GetGlyph(InputDevice controller, InputPlayer player, int actionId, bool isAxis, GlyphEntry.GlyphType type)
        {
            if (allMapping.Length == 0) return MissingSprite;
            int element = controller is null ? GetFallBackElementIdentifierId(actionId) : NoElement;
            if (element == NoElement) element = BoundElement(player, actionId, isAxis && controller is not null);
            foreach (var entry in GetDesiredMapping(controller).glyphs)
                if (entry.elementId == element) return PickSprite(type, entry.glyph, entry.positiveGlyph, entry.negativeGlyph).Is(out var sprite) ? sprite : MissingSprite;
            return MissingSprite;
        }

        static int BoundElement(InputPlayer player, int actionId, bool onlyAxes)
        {
            if (player is null) return NoElement;
            foreach (var binding in player.Map(DeviceKind.Joystick).Bindings)
                if (binding.Action == actionId && (!onlyAxes || binding.Element <= (int)PadElement.RightTrigger)) return binding.Element;
            return NoElement;
        }

        public ControllerMapAndGlyphs GetDesiredMapping(InputDevice controller)
        {
            if (controller is not Pad pad) return allMapping[defaultMapIndex];
            foreach (var each in allMapping)
                if (each.mapping != "" && each.mapping == pad.Name) return each;
            foreach (var each in allMapping)
                if (each.mapping == "" && each.labels == pad.Labels) return each;
            return allMapping[defaultMapIndex];
        }

        public int GetFallBackElementIdentifierId(int actionId)
        {
            foreach (var row in ControllerMapFallback)
                if (row.actionId == actionId) return row.elementIdentifierId;
            return NoElement;
        }
    }
}
