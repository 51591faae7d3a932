namespace Common.Characters;

/// <summary>Dolls for any scene, in one line.</summary>
public static class DollBuilding
{
    /// <summary>How large dolls are on the floors, in proportion to their art.</summary>
    public const float FloorSize = 0.4f;

    static readonly Color[] plates = [Color.Hex("#FFD3E4"), Color.Hex("#D9F3FF"), Color.Hex("#FFEDB8"), Color.Hex("#DDF7D2"),
        Color.Hex("#E6DCFF")];

    const float RoomWidth = 28.8f;

    extension(Skeleton doll)
    {
        /// <summary>Gives head and body the same skin colour.</summary>
        public void WearTone(string tone)
        {
            doll.Wear("head", tone);
            doll.Wear("body", tone);
        }

        /// <summary>Adds the shadow at the doll's feet, right below its own sorting order.</summary>
        public void AddShadow()
        {
            var shadow = doll.Node.Add("Shadow");
            shadow.Scale = new(1 / FloorSize);
            shadow.Add(new Sprite("floor4/doll-shadow", doll.SortingOrder - 1));
        }

        /// <summary>Plays the steps as fast as the floor passes below the feet. Other animations keep their speed.</summary>
        /// <param name="speed">The units that the doll gets on in a second; 0 if it stands.</param>
        public void KeepStep(float speed)
        {
            if (speed <= 0 || doll.Playing() is not { } walk) return;
            var pace = doll.Data.Find(walk.Animation, doll.View).GroundSpeed * doll.Node.WorldScale.Y;
            if (pace > 0) walk.Speed = speed / pace;
        }
    }

    extension(Node parent)
    {
        /// <summary>Adds a doll as it is saved, standing and breathing. Its origin is the floor between its feet.</summary>
        /// <param name="id">The doll's number; -1 for one that is dressed by hand.</param>
        public DollsSkinController AddDoll(int id, Vector2 at = default, bool front = false, float size = FloorSize) =>
            parent.AddDoll(new SkinVariant(id, SaveManager.GetSkinVariant(id).Skins), at, front, size);

        public DollsSkinController AddDoll(SkinVariant look, Vector2 at = default, bool front = false, float size = FloorSize)
        {
            var node = parent.Add("Doll", at);
            node.Scale = new(size);
            node.Add(new Skeleton("doll")).Play("idle_0");
            var doll = node.Add(new DollsSkinController { IsFront = front });
            node.Add(new DollPropsController());
            node.Add(new PersonageAnimationController());
            doll.Wear(look);
            return doll;
        }

        /// <summary>
        /// Adds a place that fills every screen, from pictures of <c>art/dressing</c> whose middle is that of the screen, and tells the
        /// scene's camera how far it reaches.
        /// </summary>
        public void AddPlace(string name)
        {
            foreach (var (layer, order) in (ReadOnlySpan<(string, int)>)[("back", -1000), ("floor", -999), ("front", 1000)])
                if (Picture.Exists($"dressing/{name}-{layer}")) parent.Add(layer).Add(new Sprite($"dressing/{name}-{layer}", order));
            parent.GetBelow<Camera>()?.Rim = Box.Around(default, new(25.6f, 12.4f));
        }

        /// <summary>Adds a wall and a floor behind dolls, wider than any screen.</summary>
        public void AddRoom()
        {
            (string Name, float Y)[] layers = [("wall", 2.15f), ("floor", -3.2f), ("skirting", -0.76f)];
            for (var i = 0; i < layers.Length; i++)
            {
                var layer = parent.Add(layers[i].Name, new(0, layers[i].Y))
                    .Add(new Sprite($"room/hall-{layers[i].Name}", -1000 + i) { Mode = SpriteMode.Tiled });
                layer.Size = new(RoomWidth, layer.Picture!.Size.Y / 100);
            }
        }

        /// <summary>Adds a doll's face in a slot of the interface, still to be dressed.</summary>
        public Skeleton AddPortrait()
        {
            var window = parent.AddFrame("Window", new(0, 4), new(134)).Node;
            window.Add(new FrameMask { Radius = 31 });
            var face = window.AddStage("Stage", new(0, -208)).Add("Face");
            face.Scale = new(0.315f);
            return face.Add(new Skeleton("doll", "front"));
        }

        /// <summary>Adds a doll's face on a round plate, for the interface.</summary>
        public AvatarVisualComponent AddAvatar(SkinVariant look, Vector2 position = default, float size = 140, Vector2? at = null)
        {
            var plate = parent.AddFrame($"Avatar {look.ID}", position, new(size), at).Node;
            plate.Add(new FrameMask { Radius = size / 2 });
            plate.Add(new Image { Tint = plates[Math.Abs(look.ID) % plates.Length] });
            var face = plate.Add(new AvatarVisualComponent());
            face.SetParams(look);
            return face;
        }
    }
}
