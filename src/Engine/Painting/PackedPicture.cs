using SkiaSharp;

namespace ROzuredura.Engine.Painting;

/// <summary>
/// A painted picture that is seldom drawn, because whoever draws it keeps what he drew. From then on it lies packed: that takes a twentieth
/// of the room, and a few milliseconds to undo.
/// </summary>
internal sealed class PackedPicture(SKImage image)
{
    private static readonly SKPngEncoderOptions Fast = new(SKPngEncoderFilterFlags.Up, 1);

    /// <summary>A new screen needs all processors for its other pictures first.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromSeconds(2);

    private readonly Lock _turn = new();
    private readonly SKImageInfo _info = image.Info;
    private SKImage? _image = image;
    private SKData? _packed;

    public bool IsPacked => _packed != null;

    public void Draw(SKCanvas canvas, SKRect place, SKSamplingOptions sampling)
    {
        lock (_turn)
        {
            if (_packed != null)
            {
                using SKImage unpacked = Unpack(_packed);
                canvas.DrawImage(unpacked, place, sampling);
                return;
            }
            canvas.DrawImage(_image, place, sampling);
        }
        Task.Delay(Rest).ContinueWith(_ => Pack(), TaskScheduler.Default);
    }

    public void Pack()
    {
        lock (_turn)
        {
            if (_image == null) return;
            using (SKPixmap pixels = _image.PeekPixels())
            using (SKPixmap plain = new(Plain, pixels.GetPixels(), pixels.RowBytes)) _packed = plain.Encode(Fast);
            if (_packed == null) return;
            _image.Dispose();
            _image = null;
        }
    }

    private SKImage Unpack(SKData packed)
    {
        using SKCodec codec = SKCodec.Create(packed);
        using var pixels = SKData.Create(_info.BytesSize64);
        codec.GetPixels(Plain, pixels.Data);
        return SKImage.FromPixels(_info, pixels, _info.RowBytes);
    }

    /// <summary>Colours that are not multiplied are packed as they are, so these pretend to be such: nothing is lost by rounding.</summary>
    private SKImageInfo Plain => _info.WithAlphaType(SKAlphaType.Unpremul);
}
