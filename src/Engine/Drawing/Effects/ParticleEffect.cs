namespace Engine.Drawing.Effects;

/// <summary>Where particles begin: on the node, inside or on the rim of an ellipse, or inside a rectangle.</summary>
public enum ParticleSource { Point, Ellipse, Rim, Rectangle }

/// <summary>
/// What particles look like and how they move. Distances are in units, angles in degrees counter-clockwise, times in seconds.
/// Lists "over life" hold values at even steps from a particle's birth to its end.
/// </summary>
/// <param name="Pictures">Each particle gets one of them.</param>
public sealed record ParticleEffect(params string[] Pictures)
{
    /// <summary>How many particles come at once at the start, and again at each new round.</summary>
    public Spread Burst { get; init; }

    /// <summary>How many particles come a second.</summary>
    public float Rate { get; init; }

    /// <summary>How long one round takes. It repeats if <see cref="Loops"/>.</summary>
    public float Seconds { get; init; } = 1;
    public bool Loops { get; init; }

    /// <summary>Begins as if it had been running for long.</summary>
    public bool StartsFull { get; init; }

    public Spread Life { get; init; } = 1;
    public Spread Speed { get; init; }

    /// <summary>90 is upwards. Particles spread evenly over <see cref="Fan"/> around it.</summary>
    public float Direction { get; init; } = 90;
    public float Fan { get; init; } = 360;

    public ParticleSource Source { get; init; }

    /// <summary>Width and height of the source.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Times the picture's own size.</summary>
    public Spread Size { get; init; } = 1;
    public Spread Rotation { get; init; }
    public Spread Spin { get; init; }

    /// <summary>Steam shows no difference when a processor draws it in fewer pixels, which is much cheaper.</summary>
    public bool IsSoft { get; init; }

    /// <summary>The colours, of which each particle gets one.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    public Vector2 Gravity { get; init; }

    /// <summary>The share of its speed that it loses a second.</summary>
    public float Drag { get; init; }

    public float[] SizeOverLife { get; init; } = [1];
    public float[] AlphaOverLife { get; init; } = [1];
    public Color[] ColorOverLife { get; init; } = [Color.White];

    /// <summary>Columns and rows of a picture that holds several frames.</summary>
    public (int Columns, int Rows) Sheet { get; init; } = (1, 1);

    /// <summary>The frame that all particles show; null: each takes any.</summary>
    public int? Frame { get; init; }

    /// <summary>Shows all frames one after the other over a particle's life.</summary>
    public bool PlaysSheet { get; init; }

    /// <summary>Whether particles stay where they are in the world when the node moves.</summary>
    public bool StaysBehind { get; init; }

    /// <summary>One bit for each layer whose colliders stop them.</summary>
    public int CollidesWith { get; init; }

    /// <summary>The share of the speed that is left after a collision.</summary>
    public float Bounce { get; init; } = 0.3f;

    public int Most { get; init; } = 300;
}
