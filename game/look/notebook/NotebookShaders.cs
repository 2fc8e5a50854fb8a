using Engine;

namespace Blackjack.Look;

/// <summary>
/// The shaders for paper and what is on it. They mostly ignore the fading of the lamp's light, so that the corners stay readable.
/// </summary>
static class NotebookShaders
{
    /// <summary>
    /// The paper's texture is computed here, so that a page's picture holds only its print and is quick to repaint. spine.x: the side of
    /// the picture on which the spine lies.
    /// </summary>
    public static readonly Shader Paper = TableShaders.Surface("Paper", Lit + """
        uniform vec4 spine;
        void main() {
            vec4 print = texture(texture0, coordinate) * tint.a;
            vec2 mm = vec2(abs(coordinate.x - spine.x), abs(coordinate.y - 0.5)) * vec2(170.0, 230.0);
            vec3 paper = mix(vec3(0.973, 0.949, 0.890), vec3(0.949, 0.910, 0.824), coordinate.y);
            paper = mix(paper, vec3(0.54, 0.42, 0.21), 0.24 * clamp(max(mm.x - 167.0, mm.y - 112.0) / 3.0, 0.0, 1.0));
            float gutter = max(0.0, 1.0 - mm.x / 19.0);
            vec3 seen = mix(paper * (1.0 - print.a) + print.rgb, vec3(0.165, 0.094, 0.047), 0.62 * gutter * gutter * gutter);
            finish(onPaper(seen));
        }
        """);

    /// <summary>A mark that lies loose on a page, unveiled up to part.x: from the left, or clockwise if part.y is 1.</summary>
    public static readonly Shader Mark = TableShaders.Surface("PageMark", Lit + """
        uniform vec4 part;
        void main() {
            vec4 mark = texture(texture0, coordinate);
            finish(onPaper(mark.rgb / max(mark.a, 0.001)));
            float around = fract(atan(coordinate.y - 0.5, coordinate.x - 0.5) / 6.2832 + 0.42);
            result *= mark.a * tint.a * step(mix(coordinate.x, around, part.y), part.x);
        }
        """);

    const string Lit = """
        vec3 onPaper(vec3 seen) {
            vec3 n = normalize(normal);
            float lamp = lampAt(place, 0.8);
            return toLinear(seen) * (keyColor.rgb * lamp * (0.2 + 0.78 * max(dot(n, toLight.xyz), 0.0)) + ambient(n, lamp) + 0.07);
        }

        """;
}
