namespace Engine.Skeletons;

/// <summary>What one skeleton wears, and the pictures that follow from it in the view that is shown.</summary>
sealed class Wardrobe(SkeletonData data)
{
    readonly Dictionary<string, string> worn = new(data.DefaultSkin);
    Fitted[] fitted = [];
    SkeletonView? fittedFor;

    /// <summary>A picture with the point that lies on the bone.</summary>
    public readonly record struct Fitted(Picture? Picture, Vector2 Pivot, Vector2 Size);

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

    /// <summary>The pictures for all of the view's wishes, so that no movement has to wait for one.</summary>
    public Fitted[] For(SkeletonView view)
    {
        if (fittedFor == view) return fitted;
        fittedFor = view;
        fitted = new Fitted[view.Wishes.Count];
        Fit(view);
        return fitted;
    }

    void Fit(SkeletonView view, string? part = null)
    {
        for (var i = 0; i < fitted.Length; i++)
            if (view.Wishes[i] is var wish && (part == null || wish.Part == part))
                fitted[i] = view.Pieces.TryGetValue(wish.For(Shown(wish.Part)), out var piece) ? new(Picture.Load(piece.File), piece.Pivot, piece.Size) : default;
    }

    string Shown(string part)
    {
        var name = this[part];
        foreach (var rule in data.Substitutes)
            if (rule.Part == part && this[rule.While] != "" && rule.Names.TryGetValue(name, out var other)) return other;
        return name;
    }
}
