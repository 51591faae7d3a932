namespace Engine.Skeletons;

/// <summary>Returns another picture of the same size for a piece of what is worn, or the usual one.</summary>
/// <param name="piece">The piece's name after that of the part, such as ".hand_near".</param>
/// <param name="joint">The point that lies on the bone, in pixels from the upper left corner.</param>
public delegate Picture Repainting(string view, string piece, Picture usual, Vector2 joint);

/// <summary>The clothes and looks of one skeleton, and the pictures that follow from them in the present view.</summary>
sealed class Wardrobe(SkeletonData data)
{
    /// <summary>Pictures that a figure has taken off.</summary>
    static readonly HashSet<Picture> takenOff = [];

    readonly Dictionary<string, string> worn = new(data.DefaultSkin);
    readonly Dictionary<string, Repainting> repainted = [];
    readonly HashSet<Picture> ahead = [];
    Fitted[] fitted = [];
    SkeletonView? fittedFor;

    /// <summary>A picture with the point that lies on the bone.</summary>
    public readonly record struct Fitted(Picture? Picture, Vector2 Pivot, Vector2 Size);

    public void Repaint(string part, Repainting? look)
    {
        if (look == null) repainted.Remove(part);
        else repainted[part] = look;
        if (fittedFor != null) Fit(fittedFor, part);
    }

    public string this[string part]
    {
        get => worn.GetValueOrDefault(part, "");
        set
        {
            if (!data.DefaultSkin.ContainsKey(part)) throw new ArgumentException($"There is no part \"{part}\" to wear.");
            if (value != "" && !data.Names(part).Contains(value)) throw new ArgumentException($"There is no {part} \"{value}\".");
            worn[part] = value;
            if (fittedFor == null) return;
            Fit(fittedFor, part);
            foreach (var rule in data.Substitutes)
                if (rule.While == part) Fit(fittedFor, rule.Part);
        }
    }

    /// <summary>The pictures for all of the view's wishes, so that no animation has to wait for one.</summary>
    public Fitted[] For(SkeletonView view)
    {
        if (fittedFor == view) return fitted;
        fittedFor = view;
        TakeOffAll();
        fitted = new Fitted[view.Wishes.Count];
        Fit(view);
        return fitted;
    }

    void Fit(SkeletonView view, string? part = null)
    {
        for (var i = 0; i < fitted.Length; i++)
            if (view.Wishes[i] is var wish && (part == null || wish.Part == part))
            {
                if (fitted[i].Picture is { } before) takenOff.Add(before);
                fitted[i] = view.Pieces.TryGetValue(wish.For(Shown(wish.Part)), out var piece)
                    ? new(LookOf(view, wish, piece), piece.Pivot, piece.Size) : default;
                fitted[i].Picture?.Notice(isNear: true);
            }
    }

    /// <summary>Has the pictures for another view made, and keeps them.</summary>
    public void LoadAhead(SkeletonView view)
    {
        foreach (var wish in view.Wishes)
        {
            if (!view.Pieces.TryGetValue(wish.For(Shown(wish.Part)), out var piece)) continue;
            var picture = Picture.Load(piece.File);
            picture.Notice(isNear: true);
            ahead.Add(picture);
        }
    }

    public void TakeOffAll() => takenOff.UnionWith(fitted.Select(one => one.Picture).OfType<Picture>());

    /// <summary>Frees the memory of all pictures that were taken off, except for those that one of these figures still wears.</summary>
    public static void GiveBackTakenOff(IEnumerable<Wardrobe> inUse)
    {
        foreach (var wardrobe in inUse)
        {
            takenOff.ExceptWith(wardrobe.fitted.Select(one => one.Picture).OfType<Picture>());
            takenOff.ExceptWith(wardrobe.ahead);
        }
        foreach (var picture in takenOff) picture.GiveBack();
        takenOff.Clear();
    }

    Picture LookOf(SkeletonView view, Wish wish, SkeletonPiece piece)
    {
        var picture = Picture.Load(piece.File);
        return repainted.TryGetValue(wish.Part, out var look) ? look(view.Name, wish.After, picture, piece.Pivot) : picture;
    }

    string Shown(string part)
    {
        var name = this[part];
        foreach (var rule in data.Substitutes)
            if (rule.Part == part && this[rule.While] != "" && rule.Names.TryGetValue(name, out var other)) return other;
        return name;
    }
}
