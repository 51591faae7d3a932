using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Tests.Engine.Drawing;

public class PlainSvgTests
{
    [Fact]
    public void All_our_art_is_plain_and_shows_something()
    {
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(Assets.List("art", "*.svg"), name =>
        {
            using var file = Assets.Open(name);
            using var picture = PlainSvg.Read(file);
            if (picture == null || picture.CullRect.IsEmpty || picture.ApproximateOperationCount == 0) faults.Add(name);
        });
        Assert.Empty(faults);
    }

    /// <summary>
    /// A drawing that goes beyond its own border would end there in a straight cut. Rooms and tiles, which fill a whole side, may do so. So
    /// may things that hang, at their top, and drawings whose notes say "goes_on". The other looks are made out of the usual pictures.
    /// </summary>
    [Fact]
    public void No_drawing_is_cut_off_by_its_own_border()
    {
        var packs = Directory.GetDirectories(Path.Join(Assets.Root, "packs"));
        foreach (var pack in packs) Assets.Mount(pack);
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(Assets.List("art", "*.svg"), name =>
        {
            var notes = PictureNotes.Of(name["art/".Length..^".svg".Length]);
            if (name.StartsWith("art/looks/") || notes?.Find("goes_on") != null) return;
            var cut = CutOf(Assets.ReadText(name), mayHang: notes?.Find("hang") != null);
            if (cut > 1) faults.Add($"{name} goes on for {cut} hundredths of its size");
        });
        foreach (var pack in packs) Assets.Unmount(pack);
        Assert.True(faults.IsEmpty, string.Join("\n", faults));
    }

    /// <summary>How far the drawing goes beyond its border, in hundredths of its longer side.</summary>
    static int CutOf(string svg, bool mayHang)
    {
        const int Side = 100, Around = 25, Whole = Side + 2 * Around;
        var tag = svg[..(svg.IndexOf('>') + 1)];
        float[] Numbers(string name) =>
            [.. Regex.Match(tag, $" {name}=['\"]([^'\"]+)").Groups[1].Value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(float.Parse)];
        var box = Numbers("viewBox") is { Length: 4 } given ? given : [0, 0, .. Numbers("width"), .. Numbers("height")];
        var unit = MathF.Max(box[2], box[3]) / Side;
        var (columns, rows) = ((int)(box[2] / unit), (int)(box[3] / unit));
        var wide = Regex.Replace(tag, " (width|height|viewBox)=(['\"]).*?\\2", "")[..^1]
            + $" width='{Whole}' height='{Whole}' viewBox='{box[0] - Around * unit} {box[1] - Around * unit} {Whole * unit} {Whole * unit}'>";
        using var picture = PlainSvg.Read(new MemoryStream(Encoding.UTF8.GetBytes(wide + svg[tag.Length..])));
        using var bitmap = new SKBitmap(new SKImageInfo(Whole, Whole, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(bitmap)) canvas.DrawPicture(picture);
        var alpha = bitmap.GetPixelSpan().ToArray();
        bool IsSeen(int column, int row) => alpha[(row + Around) * bitmap.RowBytes + column + Around] > 90;
        var sides = new (int Length, Func<int, int, bool> IsSeen)[]
        {
            (columns, (place, inwards) => IsSeen(place, inwards)), (columns, (place, inwards) => IsSeen(place, rows - 1 - inwards)),
            (rows, (place, inwards) => IsSeen(inwards, place)), (rows, (place, inwards) => IsSeen(columns - 1 - inwards, place)),
        };
        if (sides.Any(side => Enumerable.Range(0, side.Length).Count(place => side.IsSeen(place, 1)) > 0.85f * side.Length)) return 0;
        return sides.Skip(mayHang ? 1 : 0).Max(side => Enumerable.Range(0, side.Length).Where(place => side.IsSeen(place, 1))
            .Max(place => Enumerable.Range(1, Around).TakeWhile(far => side.IsSeen(place, -far)).Count() as int?) ?? 0);
    }

    /// <summary>Each folder's <c>pieces.json</c> must name existing pictures, each once, and an anchor one of its own points.</summary>
    [Fact]
    public void All_that_is_noted_about_pictures_can_be_used()
    {
        var faults = from file in Assets.List("art", "pieces.json").Concat(Assets.List("packs", "pieces.json"))
                     from piece in JsonDocument.Parse(Assets.ReadText(file), new() { AllowDuplicateProperties = false })
                         .RootElement.EnumerateObject()
                     let folder = Path.GetDirectoryName(file)!
                     let anchor = piece.Value.TryGetProperty("anchor", out var name) ? name.GetString()! : null
                     where !Assets.List(folder, piece.Name).Any() || anchor != null && !piece.Value.TryGetProperty(anchor, out _)
                     select $"{folder}/{piece.Name}";
        Assert.Empty(faults);
        Assert.Equal(new Vector4(64), Picture.Load("ui/panels/card").Slices);
        Assert.Equal(22, Picture.Load("ui/buttons/pill-primary-pressed").Padding.Y);
    }

    [Theory]
    [InlineData("<path d='M0 0H20V20H0Z' fill='red' opacity='.5'/>", 10, 0x80FF0000)]
    [InlineData("<g transform='translate(10)scale(2)'><rect width='5' height='9' fill='#00f'/></g>", 15, 0xFF0000FF)]
    [InlineData("<clipPath id='c'><circle cx='0' cy='10' r='5'/></clipPath><rect width='20' height='20' clip-path='url(#c)'/>", 10, 0u)]
    [InlineData("<defs><path id='p' d='M0 10H20'/></defs><g stroke='#0f0' stroke-width='2'><use xlink:href='#p' stroke-width='8'/></g>", 10,
        0xFF00FF00)]
    [InlineData("<defs><path id='p' d='M0 0H5V20H0Z' fill='#0f0'/></defs><use xlink:href='#p' x='8' fill='red'/>", 10, 0xFF00FF00)]
    [InlineData("<defs><g id='p'><path d='M0 0H5V20H0Z' fill='#0f0'/></g></defs><use xlink:href='#p' transform='translate(8 0)'/>", 10,
        0xFF00FF00)]
    [InlineData("<linearGradient id='g' x2='1'><stop stop-color='#000'/><stop offset='100%' stop-color='#fff'/></linearGradient><rect width='20' height='20' fill='url(#g)'/>", 10, 0xFF868686)]
    [InlineData("<g mask='url(#m)'/>", 0, null)]
    [InlineData("<rect width='20' height='20' fill='url(#later)'/>", 0, null)]
    public void Reads_plain_files_and_leaves_the_others(string content, int x, uint? color)
    {
        var svg = $"<svg xmlns='http://www.w3.org/2000/svg' xmlns:xlink='http://www.w3.org/1999/xlink' width='20' height='20'>{content}</svg>";
        using var picture = PlainSvg.Read(new MemoryStream(Encoding.UTF8.GetBytes(svg)));
        if (picture == null)
        {
            Assert.Null(color);
            return;
        }
        using var bitmap = new SKBitmap(20, 20);
        using var canvas = new SKCanvas(bitmap);
        canvas.DrawPicture(picture);
        Assert.Equal((SKColor)color!, bitmap.GetPixel(x, 12));
    }
}
