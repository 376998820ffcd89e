/// The looks that characters can take on for a while: struck, dashing, unseen.
public class PixelShaderPresetsData : Asset
{
    /// A named set of values for a material.
    public class Preset()
    {
        public class ParamChanges()
        {
            public enum ParamType { floatParam = 0, ColorParam = 1, Texture = 2, Vector4Param = 3 }

            /// <summary>
            /// Name of the material property that `ReadFrom` and `WriteTo` access, and the key that
            /// `Preset.Find` compares.
            /// </summary>
            public string Name = "NoName";
            public ParamType paramType;                 // which of the four fields below holds the value
            public Vector4 vector4Param;
            public Color colorParam;
            public float floatParam;
            public Texture textParam;

            /// <summary>
            /// The copy can be blended or refilled without changing `other`. Only the texture is
            /// shared, since its reference is copied.
            /// </summary>
            public ParamChanges(ParamChanges other) : this()
            {
                (Name, paramType) = (other.Name, other.paramType);
                CopyValues(other);
            }

            /// <summary>
            /// Copies all four values whatever the type, but neither `Name` nor `paramType`. Both
            /// objects should therefore describe the same kind of parameter.
            /// </summary>
            public void CopyValues(ParamChanges other) =>
                (vector4Param, colorParam, floatParam, textParam) = (other.vector4Param, other.colorParam, other.floatParam, other.textParam);

            /// <summary>
            /// The result replaces this object's own values, so a second call starts from where the
            /// first one ended, not from the initial values.
            /// </summary>
            public void BlendTo(ParamChanges goal, float blend)
            {
                vector4Param = Blend(vector4Param, goal.vector4Param, blend);
                colorParam = Blend(colorParam, goal.colorParam, blend);
                floatParam = Blend(floatParam, goal.floatParam, blend);
                // Textures are not mixed but swapped: at 0 the old one stays, and at 0.01 the
                // goal's is already in place.
                if (blend > 0) textParam = goal.textParam;
            }

            public void ReadFrom(Material material)
            {
                // Fills only the field that `paramType` selects. The other three keep their old
                // values, which `WriteTo` ignores as long as the type stays the same.
                switch (paramType)
                {
                    case ParamType.floatParam: floatParam = material.GetFloat(Name); break;
                    case ParamType.ColorParam: colorParam = material.GetColor(Name); break;
                    case ParamType.Texture: textParam = material.GetTexture(Name); break;
                    case ParamType.Vector4Param: vector4Param = material.GetVector(Name); break;
                }
            }

            public void WriteTo(Material material)
            {
                switch (paramType)
                {
                    case ParamType.floatParam: material.Set(Name, floatParam); break;
                    case ParamType.ColorParam: material.Set(Name, colorParam); break;
                    case ParamType.Texture: material.Set(Name, textParam); break;
                    case ParamType.Vector4Param: material.Set(Name, vector4Param); break;
                }
            }
        }

        public string Name = "NoName";
        public float changeDuration = 1;
        public ParamChanges[] allChanges = [];

        /// <summary>
        /// Each change is copied too, not just the array, so blending the new preset's values
        /// leaves those of `other` as they were.
        /// </summary>
        public Preset(Preset other) : this() =>
            (Name, changeDuration, allChanges) = (other.Name, other.changeDuration, Array.ConvertAll(other.allChanges, each => new ParamChanges(each)));

        /// Returns the first value of that name, or null.
        public ParamChanges Find(string parameter)
        {
            // The comparison is exact and case-sensitive: `_color` does not find `_Color`. The
            // object returned is the preset's own, so writing to it changes the preset.
            foreach (var change in allChanges)
                if (change.Name == parameter) return change;
            return null;
        }
    }

    public Preset[] presets = [];
}
