/*
 * Turns an SVG stream into an SKPicture in one forward pass. Read records onto a canvas while
 * ReadChildren and ReadElement call each other down the tree, drawing shapes at once and storing
 * definitions by id for later elements to look up. The methods share the reader's position, so
 * each takes what it needs from the present element before it moves on to the children. Styles go
 * down by value, so a child's changes reach neither its parent nor its siblings. The first thing
 * beyond plain SVG clears isPlain, which ends the loops that draw and makes Read return null;
 * SvgFile then loads the file with the full reader.
 */
using System.Xml;
using SkiaSharp;

namespace Engine.Drawing.VectorArt;

/// <summary>
/// Reads SVG files that are drawn as our art is: paths and round shapes, gradients, clips and groups, each defined before its use. This is
/// many times faster than a reader for all of SVG.
/// </summary>
sealed class PlainSvg
{
    readonly XmlReader xml;
    /// <summary>
    /// Not readonly, because KeepGroup exchanges it while it records a definition.
    /// </summary>
    SKCanvas canvas;
    readonly Dictionary<string, SKPath> shapes = [];

    /// <summary>The colours of shapes that bring their own wherever they are used.</summary>
    readonly Dictionary<string, (string Name, string Value)[]> looks = [];
    readonly Dictionary<string, SKPath> clips = [];

    /// <summary>Groups among the definitions, which are only drawn where they are used.</summary>
    readonly Dictionary<string, SKPicture> groups = [];
    readonly Dictionary<string, SvgGradient> gradients = [];
    /// <summary>
    /// A null value is a known filter that leaves the picture as it is, so IsKnown has to ask for
    /// the key and not for the value.
    /// </summary>
    readonly Dictionary<string, SKImageFilter?> filters = [];
    bool isPlain = true;

    PlainSvg(XmlReader xml, SKCanvas canvas) => (this.xml, this.canvas) = (xml, canvas);

    /// <summary>
    /// Looks at the root element only and draws nothing. A missing width or height counts as 0,
    /// which SvgFile.Size rejects.
    /// </summary>
    public static Vector2 ReadSize(Stream file)
    {
        using var xml = Open(file);
        return new(SvgStyle.Number(xml.GetAttribute("width")), SvgStyle.Number(xml.GetAttribute("height")));
    }

    static XmlReader Open(Stream file)
    {
        var xml = XmlReader.Create(file, new() { IgnoreComments = true, IgnoreWhitespace = true });
        xml.MoveToContent();
        return xml;
    }

    /// <summary>Reads a file; null if it needs a full SVG reader.</summary>
    public static SKPicture? Read(Stream file)
    {
        using var xml = Open(file);
        var (width, height) = (SvgStyle.Number(xml.GetAttribute("width")), SvgStyle.Number(xml.GetAttribute("height")));
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(width, height), useRTree: true); // quick to draw in parts
        // Maps the viewBox onto the picture's size. The translation is called last but acts on the
        // points first: with width 50 and the viewBox "10 0 100 100", x = 10 goes to 0 and x = 110
        // goes to 100 and then to 50.
        if (xml.GetAttribute("viewBox")?.Split(' ').Select(SvgStyle.Number).ToArray() is [var x, var y, var w, var h])
        {
            canvas.Scale(width / w, height / h);
            canvas.Translate(-x, -y);
        }
        var reader = new PlainSvg(xml, canvas);
        reader.ReadChildren(new(), isDrawn: true);
        var picture = recorder.EndRecording();
        // A picture that was given up halfway lacks the rest of its shapes, so it is never
        // returned.
        if (reader.isPlain) return picture;
        picture.Dispose();
        return null;
    }

    void ReadChildren(SvgStyle style, bool isDrawn)
    {
        // An empty element has no end tag. Without this return, the loop would read its next
        // sibling, stop there, and the caller's next Read would skip that sibling.
        if (xml.IsEmptyElement) return;
        var depth = xml.Depth;
        while (isPlain && xml.Read() && xml.Depth > depth)
            if (xml.NodeType == XmlNodeType.Element) ReadElement(style, isDrawn);
    }

    void ReadElement(SvgStyle style, bool isDrawn)
    {
        // Definitions come before style.Read, which would refuse attributes of theirs such as
        // gradientUnits. Elements of an unknown kind fall through to ReadShape, where Shape finds
        // no outline and clears isPlain.
        if (xml.LocalName == "defs") ReadChildren(style, isDrawn: false);
        else if (xml.LocalName == "clipPath") ReadClip();
        else if (xml.LocalName is "linearGradient" or "radialGradient") ReadGradient();
        else if (xml.LocalName == "filter") ReadFilter();
        else if (!style.Read(xml) || !IsKnown(style)) isPlain = false;
        else if (xml.LocalName == "g" && !isDrawn && xml.GetAttribute("id") is { } name) KeepGroup(name, style);
        else if (xml.LocalName == "g") ReadGroup(style, isDrawn);
        else if (xml.LocalName == "use" && groups.TryGetValue(Target, out var group)) DrawGroup(group, style, isDrawn);
        else ReadShape(style, isDrawn);
    }

    /// <summary>
    /// The drawing methods index the dictionaries without a check, so a name that is not defined
    /// yet has to be caught here.
    /// </summary>
    bool IsKnown(in SvgStyle style) =>
        (style.Clip == null || clips.ContainsKey(style.Clip)) &&
        (style.Filter == null || filters.ContainsKey(style.Filter)) &&
        (SvgStyle.Reference(style.Fill) is not { } fill || gradients.ContainsKey(fill)) &&
        (SvgStyle.Reference(style.Stroke) is not { } stroke || gradients.ContainsKey(stroke));

    void ReadGroup(SvgStyle style, bool isDrawn)
    {
        // Enter may add a layer on top of this save. Restoring to the count takes back both,
        // however many there are.
        var outside = canvas.Save();
        Enter(style, asOne: style.Opacity < 1 || style.Filter != null);
        ReadChildren(style, isDrawn);
        canvas.RestoreToCount(outside);
    }

    void KeepGroup(string name, SvgStyle style)
    {
        using var recorder = new SKPictureRecorder();
        // The children draw on whatever canvas the field holds, so it points to the recording for
        // as long as the group is read. The group's own transform, clip and opacity are recorded
        // with it, as are the colours it inherits here; a "use" cannot change them later.
        var outside = canvas;
        // The recorder wants bounds before the contents are known, so they are taken wide.
        canvas = recorder.BeginRecording(new(-10000, -10000, 10000, 10000));
        ReadGroup(style, isDrawn: true);
        canvas = outside;
        groups[name] = recorder.EndRecording();
    }

    void DrawGroup(SKPicture group, in SvgStyle style, bool isDrawn)
    {
        if (!isDrawn) return;
        var outside = canvas.Save();
        Enter(style, asOne: style.Opacity < 1 || style.Filter != null);
        // The shift comes after Enter, so it is measured in the coordinates of the element's
        // transform and does not move its clip. With scale(2), x = 5 moves the group by 10.
        canvas.Translate(Number("x"), Number("y"));
        canvas.DrawPicture(group);
        canvas.RestoreToCount(outside);
    }

    void ReadShape(SvgStyle style, bool isDrawn)
    {
        if (Shape(style.FillRule) is not { } shape) return;
        // Shapes are kept before the test of isDrawn, since a later "use" may show a drawn shape
        // as well as one from the definitions.
        if (xml.GetAttribute("id") is { } id) Keep(id, shape);
        if (!isDrawn) return;
        var isUse = xml.LocalName == "use";
        // The shape's own colours are read over those of the "use", so they win; what the shape
        // leaves open comes from the "use".
        if (isUse && looks.TryGetValue(Target, out var look))
            foreach (var (name, value) in look) style.Read(name, value);
        var outside = canvas.Save();
        // Half of the stroke's width lies over the fill. If both were painted half transparent,
        // the fill would show through there, so they share a layer. A shape with only one of them
        // needs none, and its opacity goes straight into the paint: 0.5 with a fill-opacity of 0.5
        // gives 0.25, an alpha of 64.
        var asOne = style.Filter != null || (style.Opacity < 1 && style.IsFilled && style.IsStroked);
        Enter(style, asOne);
        if (isUse) canvas.Translate(Number("x"), Number("y"));
        var opacity = asOne ? 1 : style.Opacity;
        if (style.IsFilled) Paint(shape, style.Fill, style.FillOpacity * opacity, style, SKPaintStyle.Fill);
        if (style.IsStroked) Paint(shape, style.Stroke, style.StrokeOpacity * opacity, style, SKPaintStyle.Stroke);
        canvas.RestoreToCount(outside);
    }

    void Keep(string id, SKPath shape)
    {
        shapes[id] = shape;
        // Looks only at the shape's own attributes, not at inherited values. Without a look, the
        // shape is painted in the style of the "use".
        if (xml.GetAttribute("fill") == null && xml.GetAttribute("stroke") == null) return;
        List<(string, string)> look = [];
        while (xml.MoveToNextAttribute())
            if (xml.Name.StartsWith("fill") || xml.Name.StartsWith("stroke")) look.Add((xml.Name, xml.Value));
        // ReadShape asks for the element's name next, and on an attribute it would get the
        // attribute's name.
        xml.MoveToElement();
        looks[id] = [.. look];
    }

    /// <summary>The name of the shape that a "use" shows.</summary>
    string Target => xml.GetAttribute("xlink:href")![1..];

    /// <summary>
    /// The caller has to save the canvas before and restore it after. The transform comes first, so
    /// that the clip lies in the element's own coordinates, and the clip comes before the layer, so
    /// that it also cuts what a filter such as a blur spreads.
    /// </summary>
    void Enter(in SvgStyle style, bool asOne)
    {
        canvas.Concat(style.Transform);
        if (style.Clip != null) canvas.ClipPath(clips[style.Clip], antialias: true);
        if (!asOne) return;
        using var paint = new SKPaint
        {
            Color = SKColors.White.WithAlpha(Alpha(style.Opacity)),
            ImageFilter = style.Filter == null ? null : filters[style.Filter]
        };
        canvas.SaveLayer(paint);
    }

    void Paint(SKPath shape, string color, float opacity, in SvgStyle style, SKPaintStyle way)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = way, StrokeWidth = style.StrokeWidth, StrokeCap = style.Cap,
            StrokeJoin = style.Join
        };
        using var dashes = style.Dashes == null ? null : SKPathEffect.CreateDash(style.Dashes, 0);
        using var shader = SvgStyle.Reference(color) is { } name ? gradients[name].Shader(shape) : null;
        paint.Shader = shader;
        paint.PathEffect = dashes;
        // With a shader, the paint's colour adds nothing but its alpha.
        paint.Color = (shader == null ? SvgStyle.Color(color) : SKColors.Black).WithAlpha(Alpha(opacity));
        canvas.DrawPath(shape, paint);
    }

    static byte Alpha(float opacity) => (byte)MathF.Round(opacity * 255);

    SKPath? Shape(SKPathFillType rule)
    {
        // Hands out the stored path itself, not a copy, so callers must not dispose or change it.
        // It keeps the fill rule of its definition.
        if (xml.LocalName == "use") return shapes[Target];
        var path = xml.LocalName == "path" ? SKPath.ParseSvgPathData(xml.GetAttribute("d")) : RoundShape();
        if (path == null) isPlain = false;
        else path.FillType = rule;
        return path;
    }

    SKPath? RoundShape()
    {
        using var path = new SKPathBuilder();
        // A single rx rounds both ways: rx = 4 without ry gives 4 and 4. Without either, a
        // rectangle has square corners.
        float rx = Number("rx"), ry = xml.GetAttribute("ry") == null ? rx : Number("ry");
        switch (xml.LocalName)
        {
            case "rect": path.AddRoundRect(SKRect.Create(Number("x"), Number("y"), Number("width"), Number("height")), rx, ry); break;
            case "ellipse": path.AddOval(SKRect.Create(Number("cx") - rx, Number("cy") - ry, rx * 2, ry * 2)); break;
            case "circle": path.AddCircle(Number("cx"), Number("cy"), Number("r")); break;
            default: return null;
        }
        return path.Detach();
    }

    float Number(string attribute) => SvgStyle.Number(xml.GetAttribute(attribute));

    void ReadClip()
    {
        var name = xml.GetAttribute("id")!;
        using var clip = new SKPathBuilder();
        var depth = xml.Depth;
        while (isPlain && xml.Read() && xml.Depth > depth)
        {
            if (xml.NodeType != XmlNodeType.Element) continue;
            var style = new SvgStyle();
            if (!style.Read(xml) || Shape(style.ClipRule) is not { } shape) { isPlain = false; return; }
            clip.FillType = style.ClipRule;
            // The shapes are joined into one path, so each one's transform has to be worked into
            // its points here.
            clip.AddPath(shape, style.Transform);
        }
        clips[name] = clip.Detach();
    }

    void ReadFilter()
    {
        // The name is taken first, because SvgFilter.Read moves the reader past this element.
        var name = xml.GetAttribute("id")!;
        if (SvgFilter.Read(xml, out var filter)) filters[name] = filter;
        else isPlain = false;
    }

    /// <summary>
    /// A coordinate of a gradient. Without coordinates, a round gradient fills the shape, and a straight one runs from left to right.
    /// </summary>
    float GradientPoint(string name) =>
        xml.GetAttribute(name) != null ? Number(name) : name switch { "cx" or "cy" or "r" => 0.5f, "x2" => 1, _ => 0 };

    void ReadGradient()
    {
        var isRound = xml.LocalName == "radialGradient";
        var points = (isRound ? new[] { "cx", "cy", "r" } : ["x1", "y1", "x2", "y2"]).Select(GradientPoint).ToArray();
        var gradient = new SvgGradient(isRound, points, SvgStyle.Matrix(xml.GetAttribute("gradientTransform")),
            xml.GetAttribute("gradientUnits") != "userSpaceOnUse");
        gradients[xml.GetAttribute("id")!] = gradient;
        var depth = xml.Depth;
        while (xml.Read() && xml.Depth > depth)
        {
            if (xml.NodeType != XmlNodeType.Element) continue;
            // Number would make a missing attribute 0 and the stop invisible, so the default of 1
            // is set here.
            var opacity = xml.GetAttribute("stop-opacity") is { } given ? SvgStyle.Number(given) : 1;
            gradient.Colors.Add(SvgStyle.Color(xml.GetAttribute("stop-color") ?? "#000").WithAlpha(Alpha(opacity)));
            gradient.Offsets.Add(Number("offset"));
        }
    }
}
