using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;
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

    /// <summary>Each folder's <c>pieces.json</c> is about pictures that exist, and an anchor names one of its own points.</summary>
    [Fact]
    public void All_that_is_noted_about_pictures_can_be_used()
    {
        var faults = from file in Assets.List("art", "pieces.json")
                     from piece in JsonDocument.Parse(Assets.ReadText(file)).RootElement.EnumerateObject()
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
